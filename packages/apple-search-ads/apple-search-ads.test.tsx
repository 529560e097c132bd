import { EnvironmentProvider } from '@talkvane/hooks';
import { readAdAttribution } from '@talkvane/platform';
import { onlineManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { connectToSchool } from '../../school/testing';
import { searchAds } from '../../school/services/ads';
import { getUtmFromAppleSearchAdsCampaignList, useAppleSearchAds } from '.';

jest.mock('@talkvane/platform', () => ({
  ...jest.requireActual('@talkvane/platform'),
  hasAdAttribution: true,
  readAdAttribution: jest.fn(),
}));

test.each([
  ['MX-Search-Brand-Exact-english', 1, 'Search_VTlfa_iOS', 'english', true],
  ['Spring', 1, 'Unknown_VTlfa_iOS', 'Unknown', true],
  ['Spring', 2, 'Unknown_VTlfa_iOS', 'Unknown', false],
])('campaign %s, asked for %i', (name, id, utmMedium, utmTerm, isFromAppleSearchAds) => {
  expect(getUtmFromAppleSearchAdsCampaignList([{ id: 1, name }], id)).toEqual({
    utmSource: 'AppleAds',
    utmCampaign: isFromAppleSearchAds ? name : 'Unknown',
    utmMedium,
    utmTerm,
    isFromAppleSearchAds,
  });
});

const lookUp = (prove: () => Promise<string>) => {
  const client = new QueryClient({
    // As the app's own: what fails is asked for again.
    defaultOptions: { queries: { retry: false, gcTime: Infinity, refetchInterval: 1000 } },
  });
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>
      <EnvironmentProvider env="prod">{children}</EnvironmentProvider>
    </QueryClientProvider>
  );
  return { client, ...renderHook(() => useAppleSearchAds(prove), { wrapper }) };
};

test('an app that cannot prove itself does not try again and again', async () => {
  const prove = jest.fn(async () => '');
  const { client, result } = lookUp(prove);
  await waitFor(() => expect(result.current.isLoadingAppleSearchAdsCampaign).toBe(false));
  await new Promise((resolve) => setTimeout(resolve, 1500));
  expect(prove).toHaveBeenCalledTimes(1);
  client.clear();
});

test('the ad behind an install is found, and the secret stays out of addresses and keys', async () => {
  const school = connectToSchool();
  school.world.prod.device.attestations.add('genuine');
  const [campaign] = searchAds.campaigns;
  jest.mocked(readAdAttribution).mockResolvedValue({ campaignId: campaign.id });
  const prove = jest.fn(async () => 'genuine');
  const { client, result } = lookUp(prove);

  expect(result.current).toEqual({ isLoadingAppleSearchAdsCampaign: true });
  await waitFor(() =>
    expect(result.current).toMatchObject({
      utmCampaign: campaign.name,
      isFromAppleSearchAds: true,
    }),
  );
  const keys = client
    .getQueryCache()
    .getAll()
    .map(({ queryKey }) => queryKey);
  const addresses = school.arrivals.map(({ path, query }) => [path, query]);
  expect(JSON.stringify([keys, addresses])).not.toContain(searchAds.account.clientSecret);

  // A phone that comes out of a tunnel doesn't prove again that the app is genuine.
  act(() => {
    onlineManager.setOnline(false);
    onlineManager.setOnline(true);
  });
  await waitFor(() => expect(client.isFetching()).toBe(0));
  expect(prove).toHaveBeenCalledTimes(1);
  client.clear();
});

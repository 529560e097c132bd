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
])(
  'a campaign\'s name becomes UTM data, with "Unknown" for missing parts: %s, id %i',
  (name, id, utmMedium, utmTerm, isFromAppleSearchAds) => {
    expect(getUtmFromAppleSearchAdsCampaignList([{ id: 1, name }], id)).toEqual({
      utmSource: 'AppleAds',
      utmCampaign: isFromAppleSearchAds ? name : 'Unknown',
      utmMedium,
      utmTerm,
      isFromAppleSearchAds,
    });
  },
);

const renderSearchAds = (getToken: () => Promise<string>) => {
  const client = new QueryClient({
    // Like the app's own client, this one refetches failed queries after a pause.
    defaultOptions: { queries: { retry: false, gcTime: Infinity, refetchInterval: 1000 } },
  });
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>
      <EnvironmentProvider env="prod">{children}</EnvironmentProvider>
    </QueryClientProvider>
  );
  return { client, ...renderHook(() => useAppleSearchAds(getToken), { wrapper }) };
};

test('an app that fails attestation does not retry it', async () => {
  const getToken = jest.fn(async () => '');
  const { client, result } = renderSearchAds(getToken);
  await waitFor(() => expect(result.current.isLoadingAppleSearchAdsCampaign).toBe(false));
  await new Promise((resolve) => setTimeout(resolve, 1500));
  expect(getToken).toHaveBeenCalledTimes(1);
  client.clear();
});

test('the ad behind an install is found, and the secret appears in no URL or query key', async () => {
  const school = connectToSchool();
  school.db.prod.device.attestations.add('genuine');
  const [campaign] = searchAds.campaigns;
  jest.mocked(readAdAttribution).mockResolvedValue({ campaignId: campaign.id });
  const getToken = jest.fn(async () => 'genuine');
  const { client, result } = renderSearchAds(getToken);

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
  const requests = school.requests.map(({ path, query }) => [path, query]);
  expect(JSON.stringify([keys, requests])).not.toContain(searchAds.account.clientSecret);

  // A reconnect must not request another attestation token.
  act(() => {
    onlineManager.setOnline(false);
    onlineManager.setOnline(true);
  });
  await waitFor(() => expect(client.isFetching()).toBe(0));
  expect(getToken).toHaveBeenCalledTimes(1);
  client.clear();
});

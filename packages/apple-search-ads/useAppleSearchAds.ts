import { useEnvironmentContext } from '@talkvane/hooks';
import { hasAdAttribution } from '@talkvane/platform';
import { useQuery } from '@tanstack/react-query';
import { AppleSearchAdsService } from './AppleSearchAdsService';
import { getUtmFromAppleSearchAdsCampaignList } from './campaign-utm';

/**
 * Finds the school's search ad that led to this install. `getLFAToken` returns the attestation token, which
 * proves that the app is genuine.
 */
export const useAppleSearchAds = (getLFAToken: () => Promise<string | null | undefined>) => {
  const { environment } = useEnvironmentContext();
  // Loaded data isn't refetched, because the ad stays the same. Failed queries only run again after a
  // reconnect or at the start of a sign-up, because attestation is slow.
  const queryOptions = {
    enabled: hasAdAttribution,
    staleTime: Infinity,
    refetchInterval: false,
    refetchOnWindowFocus: false,
  } as const;
  const campaignId = useQuery({
    ...queryOptions,
    queryKey: ['attributionDataCampaignId'],
    queryFn: AppleSearchAdsService.getAttributionDataCampaignId,
  });
  const { data: config, isLoading: isLoadingConfig } = useQuery({
    ...queryOptions,
    queryKey: ['appleSearchAdsConfig'],
    queryFn: () => AppleSearchAdsService.getAppleSearchAdsConfiguration(environment, getLFAToken),
  });
  // The part of the query keys that identifies the account. Must not contain the account's secret, because
  // query keys appear in tools and reports.
  const account = [config?.orgId, config?.clientId];
  const { data: token, isLoading: isLoadingToken } = useQuery({
    ...queryOptions,
    queryKey: ['appleSearchAdsToken', ...account],
    queryFn: () => AppleSearchAdsService.getAccessToken(config),
    enabled: !!config,
  });
  const campaigns = useQuery({
    ...queryOptions,
    queryKey: ['appleSearchAdsCampaigns', ...account],
    queryFn: () => AppleSearchAdsService.getCampaigns(environment, config?.orgId, token),
    enabled: !!token,
  });

  if (campaignId.isLoading || isLoadingConfig || isLoadingToken || campaigns.isLoading) {
    return { isLoadingAppleSearchAdsCampaign: true } as const;
  }
  return {
    ...getUtmFromAppleSearchAdsCampaignList(campaigns.data, campaignId.data ?? undefined),
    isLoadingAppleSearchAdsCampaign: false,
  } as const;
};

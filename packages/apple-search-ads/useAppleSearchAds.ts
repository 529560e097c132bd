import { useEnvironmentContext } from '@talkvane/hooks';
import { hasAdAttribution } from '@talkvane/platform';
import { useQuery } from '@tanstack/react-query';
import { AppleSearchAdsService } from './AppleSearchAdsService';
import { getUtmFromAppleSearchAdsCampaignList } from './campaign-utm';

/**
 * Which of the school's search ads led to this install. `getLFAToken` proves to the school that a
 * genuine app asks.
 */
export const useAppleSearchAds = (getLFAToken: () => Promise<string | null | undefined>) => {
  const { environment } = useEnvironmentContext();
  const campaignId = useQuery({
    queryKey: ['attributionDataCampaignId'],
    queryFn: AppleSearchAdsService.getAttributionDataCampaignId,
    enabled: hasAdAttribution,
  });
  const { data: config, isLoading: isLoadingConfig } = useQuery({
    queryKey: ['appleSearchAdsConfig'],
    queryFn: () => AppleSearchAdsService.getAppleSearchAdsConfiguration(environment, getLFAToken),
    enabled: hasAdAttribution,
    // Proving that the app is genuine takes long, and the ad that was found stays the same.
    refetchOnReconnect: false,
  });
  // Keys show up in tools and reports, so they name the account without its secret.
  const account = [config?.orgId, config?.clientId];
  const { data: token, isLoading: isLoadingToken } = useQuery({
    queryKey: ['appleSearchAdsToken', ...account],
    queryFn: () => AppleSearchAdsService.getAccessToken(config),
    enabled: hasAdAttribution && !!config,
  });
  const campaigns = useQuery({
    queryKey: ['appleSearchAdsCampaigns', ...account],
    queryFn: () => AppleSearchAdsService.getCampaigns(environment, config?.orgId, token),
    enabled: hasAdAttribution && !!config && !!token,
  });

  if (campaignId.isLoading || isLoadingConfig || isLoadingToken || campaigns.isLoading) {
    return { isLoadingAppleSearchAdsCampaign: true } as const;
  }
  return {
    ...getUtmFromAppleSearchAdsCampaignList(campaigns.data, campaignId.data ?? undefined),
    isLoadingAppleSearchAdsCampaign: false,
  } as const;
};

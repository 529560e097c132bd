import type { AppleCampaign } from './AppleSearchAdsService';

const UNKNOWN = 'Unknown';

/** Reads the UTM data from a campaign's name, which has the form country-medium-…-…-term. */
export const getUtmFromAppleSearchAdsCampaignList = (
  campaigns?: AppleCampaign[],
  campaignId?: number,
) => {
  const name = campaigns?.find(({ id }) => id === campaignId)?.name;
  const parts = name?.split('-') ?? [];
  return {
    utmSource: 'AppleAds',
    utmCampaign: name || UNKNOWN,
    utmMedium: `${parts[1] || UNKNOWN}_VTlfa_iOS`,
    utmTerm: parts[4] || UNKNOWN,
    isFromAppleSearchAds: !!name,
  };
};

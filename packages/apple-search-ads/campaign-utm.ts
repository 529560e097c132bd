import type { AppleCampaign } from './AppleSearchAdsService';

const UNKNOWN = 'Unknown';

/** The school names its campaigns in parts: country-medium-…-…-term. */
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

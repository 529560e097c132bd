export {
  AppleSearchAdsService,
  type AppleCampaign,
  type AppleSearchAdsConfig,
} from './AppleSearchAdsService';
export { getUtmFromAppleSearchAdsCampaignList } from './campaign-utm';
export { useAppleSearchAds } from './useAppleSearchAds';

import type { BranchLinkParams, UtmData } from '../attribution';

const UNKNOWN = 'Unknown';

const ADPartners = {
  LIFTOFF: 'Liftoff',
  GOOGLE_ADWORDS: 'Google AdWords',
  APPLE_SEARCH_ADS: 'Apple Search Ads',
} as const;

type StoredUtm = Partial<UtmData> & { utm_content?: string; utm_placement?: string };

const utmParamsOfLink = (link: BranchLinkParams, system: string) => {
  const campaign = link['~campaign'];
  const channel = link['~channel'];
  const name = { utm_campaign: campaign ?? UNKNOWN };
  switch (link['~advertising_partner_name']) {
    case ADPartners.LIFTOFF:
      return {
        ...name,
        utm_source: channel || 'liftoff',
        utm_medium: `programatic_VTlfa_${system}`,
      };
    case ADPartners.GOOGLE_ADWORDS:
      return { ...name, utm_source: 'GoogleAds', utm_medium: `GooglePPC_VTlfa_${system}` };
    case ADPartners.APPLE_SEARCH_ADS:
      return {
        ...name,
        utm_source: 'AppleAds',
        utm_medium: `${campaign?.split('-')[1] ?? UNKNOWN}_VTlfa_${system}`,
      };
    default:
      return {
        ...name,
        utm_source: channel,
        utm_medium: [link['~feature'], 'VTlfa', system].filter(Boolean).join('_'),
      };
  }
};

/**
 * Returns the UTM parameters of the ad or link that led the student to the app. A search ad takes precedence
 * over a link.
 */
export const getMappedUTMParams = (
  stored: StoredUtm | undefined,
  link: BranchLinkParams | undefined,
  system: 'iOS' | 'Android',
) => {
  const clicked = link?.['+clicked_branch_link'] ? link : undefined;
  const linkParams = clicked
    ? utmParamsOfLink(clicked, system)
    : { utm_source: 'direct', utm_campaign: 'LFA', utm_medium: `VTlfa_${system}` };
  return {
    utm_source: stored?.utm_source || linkParams.utm_source,
    utm_campaign: stored?.utm_campaign || linkParams.utm_campaign,
    utm_medium: stored?.utm_medium || linkParams.utm_medium,
    utm_term: stored?.utm_term ?? UNKNOWN,
    utm_content: clicked ? clicked['~creative_name'] : stored?.utm_content,
    utm_placement: clicked ? clicked['~banner_dimensions'] : stored?.utm_placement,
  };
};

import type { LinkParameters } from '@talkvane/platform';

/** What the device's fast storage keeps about the way to the app, as JSON. */
export const MMKVStorageKeys = {
  UTM_DATA: 'vtapp.utmData',
  BRANCH_PARAMS: 'vtapp.branchParams',
} as const;

/** The search ad that led here, as it was last told to the attribution provider. */
export type UtmData = {
  utm_source: string;
  utm_campaign: string;
  utm_medium: string;
  utm_term?: string;
};

/** The last link that the student clicked. */
export type BranchLinkParams = LinkParameters & {
  '+clicked_branch_link'?: boolean;
  '~advertising_partner_name'?: string;
  '~channel'?: string;
  '~campaign'?: string;
  '~feature'?: string;
  '~creative_name'?: string;
  '~banner_dimensions'?: string;
};

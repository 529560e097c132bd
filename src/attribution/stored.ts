import type { LinkParameters } from '@talkvane/platform';

/** Keys of the attribution data in `fastStorage`. The values are JSON. */
export const MMKVStorageKeys = {
  UTM_DATA: 'vtapp.utmData',
  BRANCH_PARAMS: 'vtapp.branchParams',
} as const;

/** The search ad that led to the install, as last reported to the attribution provider. */
export type UtmData = {
  utm_source: string;
  utm_campaign: string;
  utm_medium: string;
  utm_term?: string;
};

/** The parameters of the last link that the student clicked. */
export type BranchLinkParams = LinkParameters & {
  '+clicked_branch_link'?: boolean;
  '~advertising_partner_name'?: string;
  '~channel'?: string;
  '~campaign'?: string;
  '~feature'?: string;
  '~creative_name'?: string;
  '~banner_dimensions'?: string;
};

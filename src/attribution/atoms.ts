import type { InstallReferrer } from '@talkvane/platform';
import { atom } from 'jotai';
import type { BranchLinkParams } from './stored';

/**
 * The parameters that the attribution provider reported when the app was last opened, with or without a link.
 */
export const branchParamsRawAtom = atom<BranchLinkParams | undefined>(undefined);

/** The install referrer from the store, or the reason why there is none. */
export const googleInstallReferrerRawAtom = atom<
  { raw: string; parsed: Record<string, string> } | InstallReferrer['failure']
>(undefined);

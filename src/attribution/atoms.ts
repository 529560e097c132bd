import type { InstallReferrer } from '@talkvane/platform';
import { atom } from 'jotai';
import type { BranchLinkParams } from './stored';

/** The attribution provider's parameters for the last time the app was opened, by a link or not. */
export const branchParamsRawAtom = atom<BranchLinkParams | undefined>(undefined);

/** The install referrer from the store, or the reason why there is none. */
export const googleInstallReferrerRawAtom = atom<
  { raw: string; parsed: Record<string, string> } | InstallReferrer['failure']
>(undefined);

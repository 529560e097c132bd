import type { InstallReferrer } from '@talkvane/platform';
import { atom } from 'jotai';
import type { BranchLinkParams } from './stored';

/** The last open of this run, by a link or without one. */
export const branchParamsRawAtom = atom<BranchLinkParams | undefined>(undefined);

/** What the store said of the install, or why it said nothing. */
export const googleInstallReferrerRawAtom = atom<
  { raw: string; parsed: Record<string, string> } | InstallReferrer['failure']
>(undefined);

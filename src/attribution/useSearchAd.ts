import { useAppleSearchAds } from '@talkvane/apple-search-ads';
import { useLFAToken } from '../config';

/** Finds the search ad that led to the install. Shows no error to the student, who didn't ask for it. */
export const useSearchAd = () => useAppleSearchAds(useLFAToken({ isSilent: true }).getLFAToken);

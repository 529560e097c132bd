import { useAppleSearchAds } from '@talkvane/apple-search-ads';
import { useLFAToken } from '../config';

/** Finds the search ad that led to the install. Shows no errors, because the student didn't start this. */
export const useSearchAd = () => useAppleSearchAds(useLFAToken({ isSilent: true }).getLFAToken);

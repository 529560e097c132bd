import { useAppleSearchAds } from '@talkvane/apple-search-ads';
import { useLFAToken } from '../config';

/**
 * Finds the search ad that led to the install. `isSilent` hides errors, because the student hasn't requested
 * anything.
 */
export const useSearchAd = () => useAppleSearchAds(useLFAToken({ isSilent: true }).getLFAToken);

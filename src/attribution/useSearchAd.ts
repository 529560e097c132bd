import { useAppleSearchAds } from '@talkvane/apple-search-ads';
import { useLFAToken } from '../config';

/** Which of the school's search ads led here. No student asks for it, so none hears that it failed. */
export const useSearchAd = () => useAppleSearchAds(useLFAToken({ isSilent: true }).getLFAToken);

export { branchParamsRawAtom, googleInstallReferrerRawAtom } from './atoms';
export { MMKVStorageKeys, type BranchLinkParams, type UtmData } from './stored';
export { useBranchEvent } from './useBranchEvent';
export { useBranchioLinkSubscribe } from './useBranchioLinkSubscribe';
export { useSearchAd } from './useSearchAd';
export { useSearchAdsTracking } from './useSearchAdsTracking';

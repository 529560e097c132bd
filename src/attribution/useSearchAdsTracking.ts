import { fastStorage, reportError } from '@talkvane/platform';
import { useEffect } from 'react';
import { MMKVStorageKeys, type UtmData } from './stored';
import { useBranchEvent } from './useBranchEvent';
import { useGoogleInstallReferrer } from './useGoogleInstallReferrer';
import { useSearchAd } from './useSearchAd';

const SearchAdsEvent = {
  APPLE_SEARCH_ADS: 'apple_search_ads',
  GOOGLE_SEARCH_ADS: 'google_search_ads',
} as const;

/** Reports the search ad that led to this install to the attribution provider, once. */
export const useSearchAdsTracking = () => {
  const { sendEvent } = useBranchEvent();
  const { installReferrerData } = useGoogleInstallReferrer();
  const apple = useSearchAd();

  const isFromApple = !apple.isLoadingAppleSearchAdsCampaign && apple.isFromAppleSearchAds;
  // The campaign is a JSON string, because a new object with the same content would run the effect again.
  const adEvent = isFromApple
    ? createAdEvent(SearchAdsEvent.APPLE_SEARCH_ADS, {
        utm_source: apple.utmSource,
        utm_campaign: apple.utmCampaign,
        utm_medium: apple.utmMedium,
        utm_term: apple.utmTerm,
      })
    : installReferrerData && createAdEvent(SearchAdsEvent.GOOGLE_SEARCH_ADS, installReferrerData);
  const event = adEvent?.event;
  const utm = adEvent?.utm;

  useEffect(() => {
    if (!event || !utm || utm === fastStorage.getString(MMKVStorageKeys.UTM_DATA)) return;
    // Stores the campaign only after the provider has accepted the event. After a failure, the event is sent
    // again at the next app start.
    sendEvent(event, JSON.parse(utm)).then(
      () => fastStorage.set(MMKVStorageKeys.UTM_DATA, utm),
      reportError,
    );
  }, [event, utm, sendEvent]);
};

const createAdEvent = (event: string, utm: UtmData) => ({ event, utm: JSON.stringify(utm) });

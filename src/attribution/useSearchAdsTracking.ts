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

/** Tells the attribution provider once which search ad led to this install. */
export const useSearchAdsTracking = () => {
  const { sendEvent } = useBranchEvent();
  const { installReferrerData } = useGoogleInstallReferrer();
  const apple = useSearchAd();

  // The campaign as a text, so that an equal one that is looked up again isn't another.
  const isFromApple = !apple.isLoadingAppleSearchAdsCampaign && apple.isFromAppleSearchAds;
  const found = isFromApple
    ? describe(SearchAdsEvent.APPLE_SEARCH_ADS, {
        utm_source: apple.utmSource,
        utm_campaign: apple.utmCampaign,
        utm_medium: apple.utmMedium,
        utm_term: apple.utmTerm,
      })
    : installReferrerData && describe(SearchAdsEvent.GOOGLE_SEARCH_ADS, installReferrerData);
  const event = found?.event;
  const utm = found?.utm;

  useEffect(() => {
    if (!event || !utm || utm === fastStorage.getString(MMKVStorageKeys.UTM_DATA)) return;
    // The campaign is kept only when its event has been taken, so that the next start tries again.
    sendEvent(event, JSON.parse(utm)).then(
      () => fastStorage.set(MMKVStorageKeys.UTM_DATA, utm),
      reportError,
    );
  }, [event, utm, sendEvent]);
};

const describe = (event: string, utm: UtmData) => ({ event, utm: JSON.stringify(utm) });

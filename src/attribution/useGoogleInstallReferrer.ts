import { readInstallReferrer, reportError } from '@talkvane/platform';
import { useAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { googleInstallReferrerRawAtom } from './atoms';
import type { UtmData } from './stored';

/** The campaign in a store's install referrer, or `undefined` if no paid ad led to the install. */
const utmOfReferrer = (parsed: Record<string, string>): UtmData | undefined =>
  parsed.utm_source === 'google' && parsed.utm_medium !== 'organic'
    ? {
        utm_source: 'GoogleAds',
        utm_campaign: parsed.utm_campaign || 'Unknown',
        utm_medium: 'GooglePPC_VTlfa_Android',
      }
    : undefined;

export const useGoogleInstallReferrer = () => {
  const [installReferrerRawData, setRawData] = useAtom(googleInstallReferrerRawAtom);
  const [installReferrerData, setData] = useState<UtmData>();

  useEffect(() => {
    readInstallReferrer()
      .then(({ referrer, failure }) => {
        if (failure) return setRawData(failure);
        if (!referrer) return;
        const parsed = Object.fromEntries(new URLSearchParams(referrer));
        setRawData({ raw: referrer, parsed });
        setData(utmOfReferrer(parsed));
      })
      .catch(reportError);
  }, [setRawData]);

  return { installReferrerData, installReferrerRawData };
};

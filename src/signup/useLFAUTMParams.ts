import { fastStorage } from '@talkvane/platform';
import type { LFAUTMParams } from '@talkvane/limited-free-access';
import { parseIfJson } from '@talkvane/utils';
import { useMemo, useSyncExternalStore } from 'react';
import { Platform } from 'react-native';
import { MMKVStorageKeys, type BranchLinkParams, type UtmData } from '../attribution';
import { getMappedUTMParams } from './utm-params';

const subscribe = (listener: () => void) => {
  const { remove } = fastStorage.addOnValueChangedListener(listener);
  return remove;
};

const useStoredObject = <Value>(key: string) => {
  const text = useSyncExternalStore(subscribe, () => fastStorage.getString(key));
  return useMemo(() => {
    const value: unknown = text && parseIfJson(text);
    return value && typeof value === 'object' ? (value as Value) : undefined;
  }, [text]);
};

export const useLFAUTMParams = () => {
  const stored = useStoredObject<UtmData>(MMKVStorageKeys.UTM_DATA);
  const branchParams = useStoredObject<BranchLinkParams>(MMKVStorageKeys.BRANCH_PARAMS);
  const utmParams = useMemo((): LFAUTMParams => {
    const system = Platform.OS === 'ios' ? 'iOS' : 'Android';
    const utm = getMappedUTMParams(stored, branchParams, system);
    return {
      utmSource: utm.utm_source,
      utmCampaign: utm.utm_campaign,
      utmMedium: utm.utm_medium,
      utmTerm: utm.utm_term,
      utmContent: utm.utm_content,
      utmPlacement: utm.utm_placement,
    };
  }, [stored, branchParams]);
  return { utmParams, branchParams };
};

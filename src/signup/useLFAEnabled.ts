import { useAtomValue } from 'jotai';
import {
  environmentAtom,
  RemoteConfigValue,
  useLFAExcludedCountries,
  useRemoteConfig,
} from '../config';
import { useIsSupportedInCurrentVersion, useKravelConfigContext } from '../session';

/** Whether the app offers the school's free access on this device. */
export const useLFAEnabled = () => {
  const environment = useAtomValue(environmentAtom);
  const { getRemoteValue } = useRemoteConfig();
  const { lfaActivationMobileUIEnabled } = useKravelConfigContext();
  const { isExcludedCountry } = useLFAExcludedCountries();
  const isSupported = useIsSupportedInCurrentVersion(
    getRemoteValue(RemoteConfigValue.LFA_MIN_SUPPORTED_VERSION),
  );
  const product = getRemoteValue(RemoteConfigValue.LFA_PRODUCT_ID);
  const hasProduct = (typeof product === 'string' || Array.isArray(product)) && product.length > 0;
  return {
    lfaEnabled:
      (environment === 'stg' || isSupported) &&
      lfaActivationMobileUIEnabled === true &&
      hasProduct &&
      !isExcludedCountry,
  };
};

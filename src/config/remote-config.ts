import { backoffDelay, remoteConfig, reportError, useOnAppResume } from '@talkvane/platform';
import { parseIfJson, useShallowMemo } from '@talkvane/utils';
import constate from 'constate';
import areEqual from 'fast-deep-equal';
import { useAtomValue } from 'jotai';
import { useCallback, useEffect, useState } from 'react';
import { environmentAtom } from './environment';

export const RemoteConfigValue = {
  MIN_REQUIRED_VERSION: 'minRequiredVersion',
  IS_SIGNUP_BUTTON_ENABLED: 'isSignupButtonEnabled',
  APP_DOWNLOAD_URL: 'appDownloadUrl',
  LFA_PRODUCT_ID: 'lfaProductId',
  LFA_PRODUCT_UNDER_18_ID: 'lfaProducUnder18Id',
  LFA_FREE_PRIVATE_LIVE_CLASSES: 'lfaFreePrivateLiveClasses',
  LFA_AGE_RANGE_CHERRY_PICK: 'lfaAgeRangeCherryPick',
  LFA_REMOTE_CONFIG: 'lfaRemoteConfig',
  STG_LFA_REMOTE_CONFIG: 'stgLfaRemoteConfig',
  LFA_UTM_LOGGING_ENABLED: 'lfaUtmLoggingEnabled',
  DISABLE_IS_TOKEN_FROM_TODAY: 'disableIsTokenFromToday',
  LFA_MIN_SUPPORTED_VERSION: 'lfaMinSupportedVersion',
  PC_REVAMP_MIN_SUPPORTED_VERSION: 'pcRevampMinSupportedVersion',
  ALLOW_STAGE_ANALYTICS: 'allowStageAnalytics',
  MIN_APP_VERSION_ZOOM_SDK: 'minimumAppVersionZoomSDK',
} as const;

/**
 * The parsed values of the remote config. Versions need three parts, because 3.40 would become the number
 * 3.4.
 */
type Values = {
  minRequiredVersion: string | number;
  isSignupButtonEnabled: boolean;
  appDownloadUrl: string;
  lfaProductId: string | number;
  lfaProducUnder18Id: string | number;
  lfaFreePrivateLiveClasses: string | number;
  lfaAgeRangeCherryPick: (string | number)[];
  lfaRemoteConfig: { excludedCountries?: string[] };
  stgLfaRemoteConfig: { excludedCountries?: string[] };
  lfaUtmLoggingEnabled: boolean;
  disableIsTokenFromToday: boolean;
  lfaMinSupportedVersion: string | number;
  pcRevampMinSupportedVersion: string | number;
  allowStageAnalytics: boolean;
  minimumAppVersionZoomSDK: string | number;
};

const DEFAULTS = {
  [RemoteConfigValue.MIN_REQUIRED_VERSION]: '0.0.0',
  [RemoteConfigValue.IS_SIGNUP_BUTTON_ENABLED]: 'false',
  [RemoteConfigValue.APP_DOWNLOAD_URL]: '',
  [RemoteConfigValue.LFA_PRODUCT_ID]: '',
  [RemoteConfigValue.LFA_FREE_PRIVATE_LIVE_CLASSES]: '',
  [RemoteConfigValue.DISABLE_IS_TOKEN_FROM_TODAY]: false,
  [RemoteConfigValue.LFA_MIN_SUPPORTED_VERSION]: '',
  [RemoteConfigValue.PC_REVAMP_MIN_SUPPORTED_VERSION]: '',
  [RemoteConfigValue.MIN_APP_VERSION_ZOOM_SDK]: '1.0.0',
};

const FETCH_INTERVAL_MS = { prod: 600_000, stg: 0 };

// Must not `await` anything before the request. Otherwise browsers would send the request only after they
// have evaluated all code.
const activate = async () => {
  remoteConfig.setDefaults(DEFAULTS);
  await remoteConfig.fetchAndActivate();
};

const readValues = (): Partial<Values> => {
  const current = Object.entries(remoteConfig.getAll()).filter(([, text]) => text !== '');
  return Object.fromEntries(current.map(([key, text]) => [key, parseIfJson(text)]));
};

let startupFetch: Promise<void> | undefined;
let startupValues: Partial<Values> | undefined;

/**
 * Requests the remote config before the first render. If the response arrives after the first render,
 * `useRemoteConfigInit` sets the values.
 */
export const prefetchRemoteConfig = async () => {
  startupFetch = activate();
  try {
    await startupFetch;
    startupValues = readValues();
  } catch {
    // The error isn't reported here, because `useRemoteConfigInit` awaits the same request and reports it.
  }
  return startupValues ?? {};
};

/**
 * If nobody is signed in, the app waits at most this long for the data that decides which page opens first.
 */
export const VISITOR_TIMEOUT_MS = 2000;

/** Provides the remote config. All values are `undefined` until the first request has succeeded. */
export const [RemoteConfigProvider, useRemoteConfig] = constate(() => {
  const [values, setValues] = useState(() => (startupFetch ? (startupValues ?? {}) : undefined));
  /**
   * Keeps the old object if no value has changed, so that returning to the app doesn't re-render all
   * consumers.
   */
  const setRemoteValues = useCallback((next: Partial<Values>) => {
    setValues((current) => (areEqual(current, next) ? current : next));
  }, []);
  const continueWithoutValues = useCallback(() => setValues((current) => current ?? {}), []);
  const getRemoteValue = useCallback(
    <K extends keyof Values>(key: K): Values[K] | undefined => values?.[key],
    [values],
  );
  return useShallowMemo({
    getRemoteValue,
    setRemoteValues,
    /** False until the first request for the remote config has succeeded or failed. */
    areValuesSettled: !!values,
    continueWithoutValues,
  });
});

/**
 * Fetches the remote config when the app starts, and applies new values when the student returns to the app.
 */
export const useRemoteConfigInit = () => {
  const environment = useAtomValue(environmentAtom);
  const { setRemoteValues, continueWithoutValues } = useRemoteConfig();
  const [isReady, setIsReady] = useState(false);

  const publish = () => setRemoteValues(readValues());
  const fail = (error: unknown) => {
    reportError(error);
    continueWithoutValues();
  };

  useEffect(() => {
    let nextAttempt: ReturnType<typeof setTimeout>;
    const start = async (request: Promise<void>, attempt = 1) => {
      try {
        await request;
        // Applies the values at once, because the refetch in the next effect takes longer.
        publish();
        setIsReady(true);
      } catch (error) {
        fail(error);
        nextAttempt = setTimeout(() => void start(activate(), attempt + 1), backoffDelay(attempt));
      }
    };
    void start(startupFetch ?? activate());
    return () => clearTimeout(nextAttempt);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- runs once, for the first values
  }, []);

  useEffect(() => {
    if (!isReady) return;
    remoteConfig.fetch(FETCH_INTERVAL_MS[environment]).then(publish).catch(fail);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- `publish` does the same after each render
  }, [isReady, environment]);

  useOnAppResume(() => {
    if (isReady) publish();
  });
};

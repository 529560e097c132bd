import { pauseAfter, remoteValues, reportError, useOnAppResume } from '@talkvane/platform';
import { parseIfJson, useSteady } from '@talkvane/utils';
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
 * What each value reads as. A version with a single dot is a number to the parser, which its readers
 * must bear.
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

// Asks at once: browsers send what waits for a promise only when all code is read.
const activate = async () => {
  remoteValues.setDefaults(DEFAULTS);
  await remoteValues.fetchAndActivate();
};

const readValues = (): Partial<Values> => {
  const held = Object.entries(remoteValues.getAll()).filter(([, text]) => text !== '');
  return Object.fromEntries(held.map(([key, text]) => [key, parseIfJson(text)]));
};

let askedAhead: Promise<void> | undefined;
let valuesAhead: Partial<Values> | undefined;

/** For a root that waits for the values before it draws; whoever wants them later does without. */
export const activateAhead = async () => {
  askedAhead = activate();
  try {
    await askedAhead;
    valuesAhead = readValues();
  } catch {
    // Whoever waits for the values reports the failure.
  }
  return valuesAhead ?? {};
};

/** How long a visitor's first page may wait for what decides which page that is. */
export const VISITOR_PATIENCE_MS = 2000;

/** The published values; without any until the first fetch has ended well. */
export const [RemoteConfigProvider, useRemoteConfig] = constate(() => {
  const [values, setValues] = useState(() => (askedAhead ? (valuesAhead ?? {}) : undefined));
  /** Each return to the app brings the values again, mostly the same. */
  const setRemoteValues = useCallback((next: Partial<Values>) => {
    setValues((held) => (areEqual(held, next) ? held : next));
  }, []);
  const doWithout = useCallback(() => setValues((held) => held ?? {}), []);
  const getRemoteValue = useCallback(
    <K extends keyof Values>(key: K): Values[K] | undefined => values?.[key],
    [values],
  );
  return useSteady({
    getRemoteValue,
    setRemoteValues,
    /** False until the first values have come, or failed to. */
    areValuesSettled: !!values,
    doWithout,
  });
});

/** Fetches the remote values at start and publishes them. */
export const useRemoteConfigInit = () => {
  const environment = useAtomValue(environmentAtom);
  const { setRemoteValues, doWithout } = useRemoteConfig();
  const [isReady, setIsReady] = useState(false);

  const publish = () => setRemoteValues(readValues());
  const fail = (error: unknown) => {
    reportError(error);
    doWithout();
  };

  useEffect(() => {
    let nextAttempt: ReturnType<typeof setTimeout>;
    const start = async (asked: Promise<void>, attempt = 1) => {
      try {
        await asked;
        // In the same go, so that the home need not be drawn in an older form first.
        publish();
        setIsReady(true);
      } catch (error) {
        fail(error);
        nextAttempt = setTimeout(() => void start(activate(), attempt + 1), pauseAfter(attempt));
      }
    };
    void start(askedAhead ?? activate());
    return () => clearTimeout(nextAttempt);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the first values come once
  }, []);

  useEffect(() => {
    if (!isReady) return;
    remoteValues.fetch(FETCH_INTERVAL_MS[environment]).then(publish).catch(fail);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- publish only hands over
  }, [isReady, environment]);

  useOnAppResume(() => {
    if (isReady) publish();
  });
};

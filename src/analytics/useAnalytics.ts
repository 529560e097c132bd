import { useAtomValue } from 'jotai';
import { useCallback } from 'react';
import { analytics, reportError, type EventParameters } from '@talkvane/platform';
import { environmentAtom, RemoteConfigValue, useRemoteConfig } from '../config';
import { useProfileContext } from '../session';

/** Logs analytics events in production, and in staging if the remote config allows it. */
export const useAnalytics = () => {
  const environment = useAtomValue(environmentAtom);
  const { getRemoteValue } = useRemoteConfig();
  const { lfa } = useProfileContext().profile;
  const isOn = environment === 'prod' || !!getRemoteValue(RemoteConfigValue.ALLOW_STAGE_ANALYTICS);

  const log = useCallback(
    async (name: string, parameters?: EventParameters) => {
      if (parameters?.showDebug)
        console.debug(`${environment}:useAnalytics->log`, name, parameters);
      if (!isOn) return;
      await analytics.logEvent(name, { ...parameters, environment }).catch(reportError);
    },
    [environment, isOn],
  );

  /**
   * Logs `lfaName` for students with free access. For all others, logs `otherName`, or nothing if it is
   * missing.
   */
  const logLFA = useCallback(
    async (lfaName: string, otherName?: string, parameters?: EventParameters) => {
      const name = lfa ? lfaName : otherName;
      if (name) await log(name, parameters);
    },
    [lfa, log],
  );

  return { log, logLFA };
};

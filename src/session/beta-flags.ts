import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { isAtLeastVersion } from '@talkvane/utils';
import { environmentAtom, RemoteConfigValue, useConfigContext, useRemoteConfig } from '../config';
import { version } from '../config/version';
import { betaFlagQuery, type BetaFeature } from './beta-flag-query';
import { useLoginContext } from './LoginProvider';

export const useIsBetaTester = (feature: BetaFeature) => {
  const { config } = useConfigContext();
  const contactId = useLoginContext().user?.contactId;
  return useQuery(betaFlagQuery(config.kravelServiceUrl, contactId, feature));
};

/** Whether the app has at least this version. False if `minimum` isn't a version. */
export const useIsSupportedInCurrentVersion = (minimum: unknown) =>
  isAtLeastVersion(version, minimum);

// The hooks below return `null` until the flag has loaded.

export const useIsGamificationBetaTester = () => ({
  isGamificationEnabled: useIsBetaTester('GAMIFICATION').data?.enabled ?? null,
});

export const useIsMiniLessonBetaTester = () => ({
  isMiniLessonUser: useIsBetaTester('MINI_LESSON').data?.enabled ?? null,
});

export const useIsPCRevampBetaTester = () => {
  const { data } = useIsBetaTester('PC_REVAMP');
  const { getRemoteValue } = useRemoteConfig();
  const environment = useAtomValue(environmentAtom);
  const isSupported = useIsSupportedInCurrentVersion(
    getRemoteValue(RemoteConfigValue.PC_REVAMP_MIN_SUPPORTED_VERSION),
  );
  return { isPCRevampUser: data ? data.enabled && (environment === 'stg' || isSupported) : null };
};

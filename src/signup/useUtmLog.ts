import type { LFAUTMParams } from '@talkvane/limited-free-access';
import { log, reportError, saveDocument } from '@talkvane/platform';
import { useAtomValue } from 'jotai';
import { Platform } from 'react-native';
import {
  branchParamsRawAtom,
  googleInstallReferrerRawAtom,
  type BranchLinkParams,
} from '../attribution';
import { environmentAtom } from '../config';
import { version } from '../config/version';
import { useLFARemoteConfigUtmLogging } from './lfa-remote-config';

type Found = { utmParams: LFAUTMParams; branchParams?: BranchLinkParams };

/** A record without the members that aren't set, which can't be written. */
const written = (record: object | undefined) =>
  record
    ? Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined))
    : { empty: true };

/** Keeps how the owner of a new account came here, where the school wants to know. */
export const useUtmLog = ({ utmParams, branchParams }: Found) => {
  const environment = useAtomValue(environmentAtom);
  const branchParamsRaw = useAtomValue(branchParamsRawAtom);
  const googleInstallReferrerRawData = useAtomValue(googleInstallReferrerRawAtom);
  const { lfaUtmLoggingEnabled } = useLFARemoteConfigUtmLogging();

  return async (email: string) => {
    if (!lfaUtmLoggingEnabled) return;
    // An address may hold a slash, which would lead to another place.
    const name = email.replaceAll('/', '%2F');
    await saveDocument(`lfa/utmData/users/${name}`, {
      email,
      googleInstallReferrerRawData: written(googleInstallReferrerRawData),
      branchParams: written(branchParams),
      branchParamsRaw: written(branchParamsRaw),
      lfaUtmParams: written(utmParams),
      platform: Platform.OS === 'ios' ? 'ios' : 'android',
      version,
      environment,
    }).catch((error) => {
      // The report names nobody: the document stays out of it.
      log.error('Error logging LFA UTM data to firestore');
      reportError(error);
    });
  };
};

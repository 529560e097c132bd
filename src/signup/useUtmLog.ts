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

type Attribution = { utmParams: LFAUTMParams; branchParams?: BranchLinkParams };

/** Removes `undefined` fields, because the database can't store them. */
const withoutUndefined = (record: object | undefined) =>
  record
    ? Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined))
    : { empty: true };

/** Stores which ad or link led to a new account, if the remote config enables this. */
export const useUtmLog = ({ utmParams, branchParams }: Attribution) => {
  const environment = useAtomValue(environmentAtom);
  const branchParamsRaw = useAtomValue(branchParamsRawAtom);
  const googleInstallReferrerRawData = useAtomValue(googleInstallReferrerRawAtom);
  const { lfaUtmLoggingEnabled } = useLFARemoteConfigUtmLogging();

  return async (email: string) => {
    if (!lfaUtmLoggingEnabled) return;
    // A slash in the email address would change the document's path.
    const name = email.replaceAll('/', '%2F');
    await saveDocument(`lfa/utmData/users/${name}`, {
      email,
      googleInstallReferrerRawData: withoutUndefined(googleInstallReferrerRawData),
      branchParams: withoutUndefined(branchParams),
      branchParamsRaw: withoutUndefined(branchParamsRaw),
      lfaUtmParams: withoutUndefined(utmParams),
      platform: Platform.OS === 'ios' ? 'ios' : 'android',
      version,
      environment,
    }).catch((error) => {
      // The message doesn't contain the email address or the unsaved document, because they are private.
      log.error('Error logging LFA UTM data to firestore');
      reportError(error);
    });
  };
};

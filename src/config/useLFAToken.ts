import { reportAndShowError } from '@talkvane/components';
import { getAttestationToken, reportError } from '@talkvane/platform';
import { useAtomValue } from 'jotai';
import { useCallback, useRef } from 'react';
import { environmentAtom } from './environment';

const TRIES = 5;

const pause = (ms: number) => new Promise((done) => setTimeout(done, ms));

/** Requests app attestation tokens for the account gateway. With `isSilent`, students see no errors. */
export const useLFAToken = ({ isSilent = false } = {}) => {
  const environment = useAtomValue(environmentAtom);
  const last = useRef('');

  /** Resolves to an empty string if no token can be obtained. Never rejects. */
  const getLFAToken = useCallback(async () => {
    const fail = isSilent ? reportError : reportAndShowError;
    for (let tries = 0; tries < TRIES; tries++) {
      try {
        const token = await getAttestationToken();
        if (token === last.current) {
          // The service needs time to create a new token. Until then, it returns an empty token or the
          // previous one.
          await pause(1000 * (tries + 1));
        } else if (!token) {
          fail(`AppCheck couldn't create a token for ${environment} env`);
        } else {
          last.current = token;
          return token;
        }
      } catch (error) {
        fail(error);
      }
    }
    fail(`AppCheck tried 5 times to create a token for ${environment} env`);
    return '';
  }, [environment, isSilent]);

  return { getLFAToken };
};

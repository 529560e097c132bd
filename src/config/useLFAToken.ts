import { reportAndShow } from '@talkvane/components';
import { getAttestationToken, reportError } from '@talkvane/platform';
import { useAtomValue } from 'jotai';
import { useCallback, useRef } from 'react';
import { environmentAtom } from './environment';

const TRIES = 5;

const pause = (ms: number) => new Promise((done) => setTimeout(done, ms));

/** Gives fresh proofs of a genuine app, for the account gateway. `isSilent` keeps failures from the student. */
export const useLFAToken = ({ isSilent = false } = {}) => {
  const environment = useAtomValue(environmentAtom);
  const last = useRef('');

  /** Gives an empty text when there is no token to be had; never rejects. */
  const getLFAToken = useCallback(async () => {
    const fail = isSilent ? reportError : reportAndShow;
    for (let tries = 0; tries < TRIES; tries++) {
      try {
        const token = await getAttestationToken();
        if (token === last.current) {
          // The service hands out the same token for a while, and none before it is ready.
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

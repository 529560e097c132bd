import { log, schoolNow, shortLivedSecrets } from '@talkvane/platform';
import axios from 'axios';
import { useEffect, useEffectEvent, useState } from 'react';
import { useConfigContext } from '../../../config';
import { useLoginContext } from '../../../session';
import { isTokenValid } from './token';

const KEY = 'speechace-token';
/**
 * A stored token is only reused if it is valid for at least this long. If it expired during an exercise, a
 * new token would reload the exercise.
 */
const MAX_EXERCISE_MS = 30 * 60_000;

const useSpeechaceTokenFetch = () => {
  const { config } = useConfigContext();
  const { user } = useLoginContext();
  return {
    fetch: async () => {
      const { data } = await axios.post<{ accessToken?: string } | null>(
        `${config.kravelServiceUrl}/speechace-tokens`,
        { tokenType: 'JWT', personId: user?.id },
      );
      return data;
    },
  };
};

/** Gets the student's token for the speech-scoring service, and stores it as long as it is valid. */
export const useSpeechaceTokenApi = () => {
  const { user } = useLoginContext();
  const { fetch } = useSpeechaceTokenFetch();

  const getToken = async (isForced: boolean) => {
    const stored = isForced ? null : await shortLivedSecrets.getItem(KEY);
    if (isTokenValid(stored, user?.contactId, schoolNow() + MAX_EXERCISE_MS)) return stored;
    log.debug('Speechace token is invalid');
    try {
      const fresh = (await fetch())?.accessToken;
      if (fresh) shortLivedSecrets.setItem(KEY, fresh).catch(() => {});
      return fresh;
    } catch (error) {
      log.error('Error fetching speechace token', error);
    }
  };
  return {
    getToken,
    /** Returns the given token, or a new one if it has expired. */
    renewIfExpired: async (token: string) =>
      isTokenValid(token, user?.contactId, schoolNow()) ? token : await getToken(false),
  };
};

export const useSpeechaceToken = () => {
  const { getToken } = useSpeechaceTokenApi();
  const [token, setToken] = useState<string>();
  const [isLoading, setIsLoading] = useState(true);

  const applyToken = (next?: string | null) => {
    if (next) setToken(next);
    setIsLoading(false);
  };

  const loadToken = useEffectEvent(() => getToken(false).then(applyToken));
  useEffect(() => void loadToken(), []);
  const renew = () => {
    setIsLoading(true);
    return getToken(true).then(applyToken);
  };
  return { token, isLoading, renew };
};

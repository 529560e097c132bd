import { log, schoolNow, shortLivedSecrets } from '@talkvane/platform';
import axios from 'axios';
import { useEffect, useEffectEvent, useState } from 'react';
import { useConfigContext } from '../../../config';
import { useLoginContext } from '../../../session';
import { isTokenValid } from './token';

const KEY = 'speechace-token';
/** A new token has to be valid for at least this long, because an open exercise can't replace it. */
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

  const obtain = async (isForced: boolean) => {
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
    obtain,
    /** Returns the given token, or a new one if it has expired. */
    stillValid: async (token: string) =>
      isTokenValid(token, user?.contactId, schoolNow()) ? token : await obtain(false),
  };
};

export const useSpeechaceToken = () => {
  const { obtain } = useSpeechaceTokenApi();
  const [token, setToken] = useState<string>();
  const [isLoading, setIsLoading] = useState(true);

  const applyToken = (next?: string | null) => {
    if (next) setToken(next);
    setIsLoading(false);
  };

  const obtainFirst = useEffectEvent(() => obtain(false).then(applyToken));
  useEffect(() => void obtainFirst(), []);
  const renew = () => {
    setIsLoading(true);
    return obtain(true).then(applyToken);
  };
  return { token, isLoading, renew };
};

import { log, SENDING_PATIENCE_MS, videoLessons } from '@talkvane/platform';
import { asRecord } from '@talkvane/services';
import { useQueryClient } from '@tanstack/react-query';
import axios from 'axios';
import { useAtomValue } from 'jotai';
import { useCallback, useEffect, useRef } from 'react';
import { environmentAtom, useConfigContext } from '../../config';
import { englishCentralLoginAtom } from '../../practice/videos/useEnglishCentralLogin';
import { profileQuery, useFetchPromise, useLoginContext, useProfileContext } from '../../session';

/** The provider of video lessons speaks the student's language too, as soon as it knows them. */
const useVideoLanguage = (personId?: number) => {
  const account = useAtomValue(englishCentralLoginAtom);
  const isKnown = account.ecLoggedIn && account.personId === personId;
  const pending = useRef<string>(undefined);
  const passOn = useCallback(async () => {
    const language = pending.current;
    if (!language || !isKnown) return;
    try {
      await videoLessons.updateAccountLanguage(language);
      if (pending.current === language) pending.current = undefined;
    } catch (error) {
      log.error('ECUpdateAccountLanguage error', error);
    }
  }, [isKnown]);
  useEffect(() => void passOn(), [passOn]);
  return (language?: string) => {
    pending.current = videoLessons.getECLanguageToUse(language);
    void passOn();
  };
};

type Values = Record<string, string>;
type Reply = { error?: unknown };

/** Sends changes of the profile or the password; `isRefused` tells whether the school took them. */
export const useEditProfile = () => {
  const { profileServiceUrl } = useConfigContext().config;
  const { user } = useLoginContext();
  const { updateProfile } = useProfileContext();
  const setVideoLanguage = useVideoLanguage(user?.id);
  const queries = useQueryClient();
  const { queryKey } = profileQuery(useAtomValue(environmentAtom), user?.id);

  /** The next form may open before the profile has come again, or without it. */
  const keep = (values: Values) =>
    queries.setQueryData(queryKey, (profile) => {
      // Passwords and the repeated address are no part of the profile.
      const saved = Object.entries(values).filter(([name]) => !/password|verify/i.test(name));
      return profile && { ...profile, ...Object.fromEntries(saved) };
    });

  /** The new password that the school may have by now: then it refuses the old one. */
  const unsure = useRef<string>(undefined);

  const send = async (values: Values) => {
    const answer = await axios.post<Reply>(
      `${profileServiceUrl}/v1/profile/studentProfile`,
      { id: user?.id, personId: user?.id, ...values },
      { timeout: SENDING_PATIENCE_MS },
    );
    return asRecord(answer.data);
  };

  const sendPassword = async (values: Values) => {
    const { newPassword } = values;
    const reply = await send(values).catch(() => {
      unsure.current = newPassword;
    });
    if (reply && (isAccepted(reply) || unsure.current !== newPassword)) return reply;
    const check = await send({ ...values, oldPassword: newPassword });
    // Without a reply, not its answer may have got lost but the password itself.
    const answer = reply || isAccepted(check) ? check : await send(values);
    unsure.current = undefined;
    return answer;
  };

  const [{ loading, error, data }, patchProfile] = useFetchPromise(
    async (given: Values | Promise<Values>) => {
      const values = await given;
      const reply = await (values.newPassword ? sendPassword : send)(values);
      setVideoLanguage(values.preferredLang);
      if (isAccepted(reply)) keep(values);
      if (reply.error !== 'FAILED') void updateProfile();
      return reply;
    },
  );
  return { patchProfile, loading, error, data };
};

export const isAccepted = (reply: Reply | null) => !!reply && !reply.error;

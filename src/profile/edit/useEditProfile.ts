import { log, SEND_TIMEOUT_MS, videoLessons } from '@talkvane/platform';
import { asRecord } from '@talkvane/services';
import { useQueryClient } from '@tanstack/react-query';
import axios from 'axios';
import { useAtomValue } from 'jotai';
import { useCallback, useEffect, useRef } from 'react';
import { environmentAtom, useConfigContext } from '../../config';
import { englishCentralLoginAtom } from '../../practice/videos/useEnglishCentralLogin';
import { profileQuery, useFetchPromise, useLoginContext, useProfileContext } from '../../session';

/**
 * Also sends a changed language to the provider of video lessons, as soon as the student is signed in there.
 */
const useVideoLanguage = (personId?: number) => {
  const account = useAtomValue(englishCentralLoginAtom);
  const isKnown = account.ecLoggedIn && account.personId === personId;
  const pending = useRef<string>(undefined);
  const sendLanguage = useCallback(async () => {
    const language = pending.current;
    if (!language || !isKnown) return;
    try {
      await videoLessons.updateAccountLanguage(language);
      if (pending.current === language) pending.current = undefined;
    } catch (error) {
      log.error('ECUpdateAccountLanguage error', error);
    }
  }, [isKnown]);
  useEffect(() => void sendLanguage(), [sendLanguage]);
  return (language?: string) => {
    pending.current = videoLessons.getECLanguageToUse(language);
    void sendLanguage();
  };
};

type Values = Record<string, string>;
type Reply = { error?: unknown };

/** Saves changes of the profile or the password. `isAccepted` tells whether the server accepted them. */
export const useEditProfile = () => {
  const { profileServiceUrl } = useConfigContext().config;
  const { user } = useLoginContext();
  const { updateProfile } = useProfileContext();
  const setVideoLanguage = useVideoLanguage(user?.id);
  const queryClient = useQueryClient();
  const { queryKey } = profileQuery(useAtomValue(environmentAtom), user?.id);

  /**
   * Updates the cached profile, because the form may open again before the refetch, or after it has failed.
   */
  const updateCachedProfile = (values: Values) =>
    queryClient.setQueryData(queryKey, (profile) => {
      // Leaves out passwords and the repeated address, which aren't part of the profile.
      const saved = Object.entries(values).filter(([name]) => !/password|verify/i.test(name));
      return profile && { ...profile, ...Object.fromEntries(saved) };
    });

  /** A new password whose request got no response. If the server has saved it, it rejects the old one. */
  const possiblySavedPassword = useRef<string>(undefined);

  const send = async (values: Values) => {
    const response = await axios.post<Reply>(
      `${profileServiceUrl}/v1/profile/studentProfile`,
      { id: user?.id, personId: user?.id, ...values },
      { timeout: SEND_TIMEOUT_MS },
    );
    return asRecord(response.data);
  };

  const sendPassword = async (values: Values) => {
    const { newPassword } = values;
    const firstResponse = await send(values).catch(() => {
      possiblySavedPassword.current = newPassword;
    });
    if (
      firstResponse &&
      (isAccepted(firstResponse) || possiblySavedPassword.current !== newPassword)
    )
      return firstResponse;
    // Succeeds if the server has already saved the new password.
    const check = await send({ ...values, oldPassword: newPassword });
    // No response, and the server doesn't know the new password: the first request never arrived.
    const response = firstResponse || isAccepted(check) ? check : await send(values);
    possiblySavedPassword.current = undefined;
    return response;
  };

  const [{ loading, error, data }, patchProfile] = useFetchPromise(
    async (given: Values | Promise<Values>) => {
      const values = await given;
      const response = await (values.newPassword ? sendPassword : send)(values);
      setVideoLanguage(values.preferredLang);
      if (isAccepted(response)) updateCachedProfile(values);
      if (response.error !== 'FAILED') void updateProfile();
      return response;
    },
  );
  return { patchProfile, loading, error, data };
};

export const isAccepted = (response: Reply | null) => !!response && !response.error;

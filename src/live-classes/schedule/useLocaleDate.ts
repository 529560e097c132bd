import { useCallback } from 'react';
import { formatLocale } from '@talkvane/utils';
import { useProfileContext } from '../../session';

/** Writes dates as the student's language does, by the device's clock. */
export const useLocaleDate = () => {
  const { preferredLang } = useProfileContext().profile;
  const formatDate = useCallback(
    (date: Date, pattern: string) => formatLocale(date, pattern, preferredLang),
    [preferredLang],
  );
  return { formatDate };
};

import { format } from 'date-fns';
import { useCallback } from 'react';
import { getDateFnsLocale } from '@talkvane/utils';
import { useProfileContext } from './ProfileProvider';

/** Writes dates as the student's language does, by the device's clock. */
export const useLocaleDate = () => {
  const { preferredLang } = useProfileContext().profile;
  const formatDate = useCallback(
    (date: Date, pattern: string) =>
      format(date, pattern, { locale: getDateFnsLocale(preferredLang) }),
    [preferredLang],
  );
  return { formatDate };
};

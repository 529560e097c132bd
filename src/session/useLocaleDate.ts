import { format } from 'date-fns';
import { useCallback } from 'react';
import { getDateFnsLocale } from '@talkvane/utils';
import { useProfileContext } from './ProfileProvider';

/** Formats dates in the student's language and the device's time zone. */
export const useLocaleDate = () => {
  const { preferredLang } = useProfileContext().profile;
  const formatDate = useCallback(
    (date: Date, pattern: string) =>
      format(date, pattern, { locale: getDateFnsLocale(preferredLang) }),
    [preferredLang],
  );
  return { formatDate };
};

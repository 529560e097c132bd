import { useTranslation } from 'react-i18next';
import { capitalizeSentence, localeOf } from '@talkvane/utils';
import { useProfileContext } from './ProfileProvider';

/** Translations in the case that a screen wants, by the rules of the student's language. */
export const useLocaleTranslate = () => {
  const { t } = useTranslation();
  const locale = localeOf(useProfileContext().profile.preferredLang);
  const tLowerCase = (key: string) => t(key).toLocaleLowerCase(locale);
  return {
    t,
    tLowerCase,
    tUpperCase: (key: string) => t(key).toLocaleUpperCase(locale),
    tCapitalizeFirstWord: (key: string) => capitalizeSentence(tLowerCase(key), locale),
  };
};

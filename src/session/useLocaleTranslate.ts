import { useTranslation } from 'react-i18next';
import { capitalizeSentence, toCapitals, toSmallLetters } from '@talkvane/utils';
import { useProfileContext } from './ProfileProvider';

/** Translations in the case that a screen wants, by the rules of the student's language. */
export const useLocaleTranslate = () => {
  const { t } = useTranslation();
  const { preferredLang } = useProfileContext().profile;
  const tLowerCase = (key: string) => toSmallLetters(t(key), preferredLang);
  return {
    t,
    tLowerCase,
    tUpperCase: (key: string) => toCapitals(t(key), preferredLang),
    tCapitalizeFirstWord: (key: string) => capitalizeSentence(tLowerCase(key), preferredLang),
  };
};

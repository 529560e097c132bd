import { useTranslation } from 'react-i18next';
import { capitalizeSentence, toLowerCase, toUpperCase } from '@talkvane/utils';
import { useProfileContext } from './ProfileProvider';

/** Translates texts and changes their case by the rules of the student's language. */
export const useLocaleTranslate = () => {
  const { t } = useTranslation();
  const { preferredLang } = useProfileContext().profile;
  const tLowerCase = (key: string) => toLowerCase(t(key), preferredLang);
  return {
    t,
    tLowerCase,
    tUpperCase: (key: string) => toUpperCase(t(key), preferredLang),
    tCapitalizeFirstWord: (key: string) => capitalizeSentence(tLowerCase(key), preferredLang),
  };
};

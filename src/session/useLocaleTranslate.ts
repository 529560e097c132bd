import { useTranslation } from 'react-i18next';
import { capitalizeSentence } from '@talkvane/utils';
import { useProfileContext } from './ProfileProvider';

/** Translations in the case that a screen wants, by the rules of the student's language. */
export const useLocaleTranslate = () => {
  const { t } = useTranslation();
  const { preferredLang } = useProfileContext().profile;
  const tLowerCase = (key: string) => t(key).toLocaleLowerCase(preferredLang);
  return {
    t,
    tLowerCase,
    tUpperCase: (key: string) => t(key).toLocaleUpperCase(preferredLang),
    tCapitalizeFirstWord: (key: string) => capitalizeSentence(tLowerCase(key)),
  };
};

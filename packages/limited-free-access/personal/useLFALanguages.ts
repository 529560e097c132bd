import { useTranslation } from 'react-i18next';
import { useLanguages } from '@talkvane/hooks';
import { isLanguageInEnum } from '@talkvane/shared-types';

export const useLFALanguages = () => {
  const { language } = useTranslation().i18n;
  const { languagesData = [] } = useLanguages(isLanguageInEnum(language) ? language : undefined);
  const languages = languagesData.map((one) => ({ title: one.language, value: one.code }));
  return {
    languages,
    isLoadingLanguages: !languages.length,
    defaultLanguage: languages.find(({ value }) => value === language) ?? languages.at(0),
  };
};

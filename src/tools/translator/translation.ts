import { useQuery } from '@tanstack/react-query';
import { TranslatorService } from '@talkvane/services';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { environmentAtom, useAvailableLanguages, useConfigContext } from '../../config';

export const useTranslatorApi = () => {
  const environment = useAtomValue(environmentAtom);
  return {
    translate: async (text: string, sourceLang: string, targetLang: string) => {
      if (!text) throw new Error('text is required');
      return TranslatorService.getTranslation(environment, text, sourceLang, targetLang);
    },
  };
};

/** Translates a text between two languages, but only when `translate` is called. */
export const useTranslatorQuery = (text: string, fromLanguage: string, toLanguage: string) => {
  const { translate } = useTranslatorApi();
  const { data, isFetching, error, refetch } = useQuery({
    queryKey: ['translate', text, fromLanguage, toLanguage],
    queryFn: () => translate(text, fromLanguage, toLanguage),
    enabled: false,
  });
  return { data, isLoading: isFetching, error, translate: refetch };
};

export const useTranslatorLanguages = () => {
  const { preferredLang } = useConfigContext();
  const availableLanguages = useAvailableLanguages();
  const [fromLanguage, setFromLanguage] = useState('en');
  const [toLanguage, setToLanguage] = useState('es');
  const [lastAppLanguage, setLastAppLanguage] = useState<string>();

  // When the app's language changes, it becomes the target language. The student can then choose another one.
  const isAvailable = availableLanguages?.some(({ code }) => code === preferredLang);
  if (isAvailable && preferredLang !== lastAppLanguage) {
    setLastAppLanguage(preferredLang);
    setToLanguage(preferredLang);
  }
  const switchLanguages = () => {
    setFromLanguage(toLanguage);
    setToLanguage(fromLanguage);
  };
  return { fromLanguage, setFromLanguage, toLanguage, setToLanguage, switchLanguages };
};

import { useQuery } from '@tanstack/react-query';
import axios from 'axios';
import { useState } from 'react';
import { useConfigContext } from '../../config';

export const useTranslatorApi = () => {
  const { thirdpartyService } = useConfigContext().config;
  return {
    translate: async (originalText: string, sourceLang: string, targetLang: string) => {
      if (!originalText) throw new Error('text is required');
      const request = { sourceLang, targetLang, originalText };
      const text = originalText.replace(/[\r\n]+/g, ' ');
      // Addresses take a dot or two for a folder, and there is nothing to translate.
      if (/^\.\.?$/.test(text)) return { translation: text, ...request };
      const { data } = await axios.get<{ translation?: string } | null>(
        `${thirdpartyService}/tools/translate/${encodeURIComponent(text)}/`,
        { params: { fromLang: sourceLang, nativeLang: sourceLang, lang: targetLang } },
      );
      if (typeof data?.translation !== 'string') throw new Error('There is no translation');
      return { ...data, translation: data.translation, ...request };
    },
  };
};

/** The translation of one text between two languages; it is asked for by `translate` only. */
export const useTranslatorQuery = (text: string, fromLanguage: string, toLanguage: string) => {
  const { translate } = useTranslatorApi();
  const { data, isLoading, error, refetch } = useQuery({
    queryKey: ['translate', text, fromLanguage, toLanguage],
    queryFn: () => translate(text, fromLanguage, toLanguage),
    enabled: false,
  });
  return { data, isLoading, error, translate: refetch };
};

export const useTranslatorLanguages = () => {
  const { availableLanguages, preferredLang } = useConfigContext();
  const [fromLanguage, setFromLanguage] = useState('en');
  const [toLanguage, setToLanguage] = useState('es');
  const [followed, setFollowed] = useState<string>();

  // The target follows the app's language until the student chooses another.
  const isOffered = availableLanguages?.some(({ code }) => code === preferredLang);
  if (isOffered && preferredLang !== followed) {
    setFollowed(preferredLang);
    setToLanguage(preferredLang);
  }
  const switchLanguages = () => {
    setFromLanguage(toLanguage);
    setToLanguage(fromLanguage);
  };
  return { fromLanguage, setFromLanguage, toLanguage, setToLanguage, switchLanguages };
};

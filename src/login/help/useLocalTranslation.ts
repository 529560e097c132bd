import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';

type Texts = Record<string, string | undefined>;

/** Built-in translations for the help pages, in case the school's translations fail to load. */
export const LOCAL_TRANSLATIONS: Record<string, Texts | undefined> = {
  en: {
    'mobile.help.title': 'Help',
    'mobile.help.selectCountry': 'Select your country',
    'mobile.help.talkToTeam': 'Talk to our team',
    'mobile.errors.profile':
      'There was an error loading your profile, please try again in a couple of minutes.',
  },
  es: {
    'mobile.help.title': 'Ayuda',
    'mobile.help.selectCountry': 'Selecciona tu pais',
    'mobile.help.talkToTeam': 'Habla con nuestro equipo',
    'mobile.errors.profile':
      'Hubo un problema y no se pudo cargar su perfil, por favor intente nuevamente en unos minutos.',
  },
  pt: {
    'mobile.help.title': 'Ajuda',
    'mobile.help.selectCountry': 'Escolha o seu país',
    'mobile.help.talkToTeam': 'Fale com nossa equipe',
    'mobile.errors.profile':
      'Houve um erro ao carregar seu perfil. Por favor, tente novamente em alguns minutos.',
  },
};

/** Translates a key. Falls back to the built-in text if the school has none. */
export const useLocalTranslation = () => {
  const { t, i18n } = useTranslation();
  return useCallback(
    (key: string) => {
      const text = t(key);
      if (text !== key) return text || key;
      return LOCAL_TRANSLATIONS[i18n.language]?.[key] ?? (LOCAL_TRANSLATIONS.en?.[key] || key);
    },
    [t, i18n.language],
  );
};

import { languages } from '../seed/places';

/** The app's languages. Their names are translated into the language with the code `reader`. */
export const languagesFor = (reader = 'en') => {
  const names = new Intl.DisplayNames([Object.hasOwn(languages, reader) ? reader : 'en'], {
    type: 'language',
  });
  return Object.entries(languages).map(([code, versantLanguageCode]) => ({
    code,
    language: names.of(code),
    versantLanguageCode,
  }));
};

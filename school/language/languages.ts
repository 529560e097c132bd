import { languages } from '../seed/places';

/** The app's languages, each named in the language of the reader. */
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

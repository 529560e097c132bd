import ownTexts from './own-texts.json';

/** Returns a table's texts in one language. Missing texts fall back to English when they are looked up. */
export const textsInLanguage = (table: Record<string, Record<string, string>>, language: string) =>
  Object.fromEntries(
    Object.entries(table).flatMap(([key, text]) => (text[language] ? [[key, text[language]]] : [])),
  );

/** Texts that exist only in the app, not in any school. */
export const ownTextsIn = (language: string) => textsInLanguage(ownTexts, language);

import ownTexts from './own-texts.json';

/** Returns the table's texts in one language. For missing texts, i18next shows the English ones. */
export const textsInLanguage = (table: Record<string, Record<string, string>>, language: string) =>
  Object.fromEntries(
    Object.entries(table).flatMap(([key, text]) => (text[language] ? [[key, text[language]]] : [])),
  );

/** Texts that exist only in the app, not in any school. */
export const ownTextsIn = (language: string) => textsInLanguage(ownTexts, language);

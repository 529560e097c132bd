import ownTexts from './own-texts.json';

/** The texts of a table in one language. Those that it lacks are looked up in English. */
export const textsOf = (table: Record<string, Record<string, string>>, language: string) =>
  Object.fromEntries(
    Object.entries(table).flatMap(([key, text]) => (text[language] ? [[key, text[language]]] : [])),
  );

/** What only the app says, so that no school has it. */
export const ownTextsIn = (language: string) => textsOf(ownTexts, language);

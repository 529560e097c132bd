import ownTexts from './own-texts.json';

/** The texts of a table in one language; what it lacks there is English. */
export const textsOf = (table: Record<string, Record<string, string>>, language: string) =>
  Object.fromEntries(Object.entries(table).map(([key, text]) => [key, text[language] ?? text.en]));

/** What only the app says, so that no school has it. */
export const ownTextsIn = (language: string) => textsOf(ownTexts, language);

import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

export type Language = 'en' | 'es' | 'pt' | 'tr';
export type Messages = Record<string, Record<Language, string>>;

/** The message files, one for each area of the app. */
export const files = readdirSync(__dirname)
  .filter((name) => name.endsWith('.json'))
  .map((name) => ({ name, text: readFileSync(join(__dirname, name), 'utf8') }));

/** All texts that the app loads from the school: key → language → text. */
export const messages: Messages = Object.assign({}, ...files.map(({ text }) => JSON.parse(text)));

/** The texts in one language, by key. Unknown languages get English. */
export const messagesIn = (language: string) =>
  Object.fromEntries(
    Object.entries(messages).map(([key, texts]) => [key, texts[language as Language] ?? texts.en]),
  );

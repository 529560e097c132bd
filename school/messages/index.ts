import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

export type Language = 'en' | 'es' | 'pt' | 'tr';
export type Messages = Record<string, Record<Language, string>>;

/** One an area, as they are written. */
export const files = readdirSync(__dirname)
  .filter((name) => name.endsWith('.json'))
  .map((name) => ({ name, text: readFileSync(join(__dirname, name), 'utf8') }));

/** Every text that the school keeps for the app: key → language → text. */
export const messages: Messages = Object.assign({}, ...files.map(({ text }) => JSON.parse(text)));

/** The flat record that a client loads; languages that the school lacks get English. */
export const messagesIn = (language: string) =>
  Object.fromEntries(
    Object.entries(messages).map(([key, texts]) => [key, texts[language as Language] ?? texts.en]),
  );

import { phrases as common } from '../seed/phrases';
import { translations } from '../tutor/translations';

const phrases = [...common, ...translations.map(([en, es, pt, tr]) => ({ en, es, pt, tr }))];

export const isLanguage = (code: string): code is keyof (typeof phrases)[number] =>
  Object.hasOwn(phrases[0], code);
type Language = keyof (typeof phrases)[number];

const LONGEST_PHRASE = 20;
/**
 * Splits a text into words and the characters between them. A quoted example after a colon is one part, so
 * that it isn't translated.
 */
const PARTS = /(?<=: )"[^"]*"|[\p{L}\p{N}'’]+|[^\p{L}\p{N}'’]/gu;
/** Capitalizes the first letter. Turkish has its own capital I. */
const capitalize = (text: string, language: Language) =>
  text.replace(/\p{L}/u, (letter) => letter.toLocaleUpperCase(language));

/** Translates the longest known phrases first. Keeps unknown words, and lists them after the translation. */
export const translate = (text: string, from: Language, to: Language) => {
  const known = new Map(
    phrases.map((phrase) => [phrase[from].toLocaleLowerCase(from), phrase[to]]),
  );
  const parts = text.match(PARTS) ?? [];
  let translation = '';
  const unknown: string[] = [];
  for (let i = 0; i < parts.length;) {
    let length = Math.min(parts.length - i, 2 * LONGEST_PHRASE);
    const phrase = () => parts.slice(i, i + length).join('');
    const lookUp = () => known.get(phrase().toLocaleLowerCase(from).replaceAll('’', "'"));
    while (length > 1 && lookUp() === undefined) length--;
    const found = lookUp() ?? phrase();
    // Words with a capital letter don't count as unknown, because names need no translation.
    if (lookUp() === undefined && /^\p{Ll}/u.test(found)) unknown.push(found);
    const isCapital = /^\p{Lu}/u.test(parts[i]) && phrase() !== 'I';
    const startsSentence = /(^|[.!?]\s*)$/.test(translation);
    translation += isCapital || startsSentence ? capitalize(found, to) : found;
    i += length;
  }
  const isAsBefore = from !== to && /\p{L}/u.test(text) && translation === text;
  if (!unknown.length && !isAsBefore) return translation;
  return `${translation} (unknown to the local school: ${unknown.join(', ') || text})`;
};

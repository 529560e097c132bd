import { phrases as common } from '../seed/phrases';
import { translations } from '../tutor/translations';

const phrases = [...common, ...translations.map(([en, es, pt, tr]) => ({ en, es, pt, tr }))];

export const isLanguage = (code: string): code is keyof (typeof phrases)[number] =>
  Object.hasOwn(phrases[0], code);
type Language = keyof (typeof phrases)[number];

const LONGEST_PHRASE = 20;
/** Words and all between them; an example behind a colon is one piece and stays as it is. */
const PARTS = /(?<=: )"[^"]*"|[\p{L}\p{N}'’]+|[^\p{L}\p{N}'’]/gu;
/** Turkish has an I of its own. */
const capital = (text: string, language: Language) =>
  text.replace(/\p{L}/u, (letter) => letter.toLocaleUpperCase(language));

/** Phrase by phrase, the longest first; what the school doesn't know stays as it is, and is named. */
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
    // Names are the same in every language.
    if (lookUp() === undefined && /^\p{Ll}/u.test(found)) unknown.push(found);
    const isCapital = /^\p{Lu}/u.test(parts[i]) && phrase() !== 'I';
    const startsSentence = /(^|[.!?]\s*)$/.test(translation);
    translation += isCapital || startsSentence ? capital(found, to) : found;
    i += length;
  }
  const isAsBefore = from !== to && /\p{L}/u.test(text) && translation === text;
  if (!unknown.length && !isAsBefore) return translation;
  return `${translation} (unknown to the local school: ${unknown.join(', ') || text})`;
};

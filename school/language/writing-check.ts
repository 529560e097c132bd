import { rules } from './writing-rules';

/** An iPhone keeps its small letter. */
const capital = (word: string) =>
  /^\p{Ll}\p{Lu}/u.test(word) ? word : word[0].toUpperCase() + word.slice(1);

/** Neither "5 p.m. and" nor "Mr. and Mrs." nor "well... maybe" ends a sentence. */
const SENTENCE_START = /(?:^|(?<!\.\p{L}|\.|\b(?:etc|vs|Mrs?|Ms|Dr|St|No))[.!?]\s+)$/u;

/** Addresses, and what is only spoken of, as in: What does "informations" mean? */
const NOT_TO_CHECK =
  /(?<!\S)\S*(?:[@/#]|\p{L}\.\p{L})\S*|"[^".!?,\n]+"|(?<!\p{L})'[^'.!?,\n]+'(?!\p{L})/gu;

/** Phones write round quotes, and many take an accent for one. Sign by sign, so that positions stay. */
export const withPlainQuotes = (text: string) =>
  text.replace(/[‘’ʼ´\x60′]/g, "'").replace(/[“”«»]/g, '"');

const toCheck = (text: string) =>
  withPlainQuotes(text).replace(NOT_TO_CHECK, (found) => 'X'.repeat(found.length));

type Mistake = { from: number; end: number; suggestions: string[]; why: string };

/** What students most often get wrong, from the first to the last; none lies in another. */
export const findMistakes = (original: string) => {
  const text = toCheck(original);
  const found = rules.flatMap(({ find, suggest, why }) =>
    [...text.matchAll(find)].flatMap((match): Mistake[] => {
      const [mistake, ...groups] = match;
      const startsSentence = SENTENCE_START.test(text.slice(0, match.index));
      // A capital letter within a sentence begins a name.
      if (!startsSentence && /^\p{Lu}\p{Ll}+$/u.test(mistake)) return [];
      const suggestions = suggest(mistake, ...groups).map((one) =>
        startsSentence || /^\p{Lu}|^i\b/u.test(mistake) ? capital(one) : one,
      );
      if (!suggestions.length || suggestions[0] === mistake) return [];
      return [{ from: match.index, end: match.index + mistake.length, suggestions, why }];
    }),
  );
  let checked = 0;
  return found
    .sort((a, b) => a.from - b.from)
    .filter(({ from, end }) => {
      if (from < checked) return false;
      checked = end;
      return true;
    });
};

/** The mistakes as the writing assistant gets them; positions count UTF-16 units, the last one included. */
export const checkWriting = (text: string) =>
  findMistakes(text).map(({ from, end, suggestions }) => ({
    mistakeText: text.slice(from, end),
    mistakeTextFromIndex: from,
    mistakeTextToIndex: end - 1,
    suggestions: { suggestion: suggestions.map((one) => ({ text: one })) },
  }));

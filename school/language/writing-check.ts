import { rules } from './writing-rules';

/** Capitalizes a word, except one such as "iPhone". */
const capitalize = (word: string) =>
  /^\p{Ll}\p{Lu}/u.test(word) ? word : word[0].toUpperCase() + word.slice(1);

/** The start of a sentence. The periods in "5 p.m. and", "Mr. and Mrs." and "well... maybe" don't end one. */
const SENTENCE_START = /(?:^|(?<!\.\p{L}|\.|\b(?:etc|vs|Mrs?|Ms|Dr|St|No))[.!?]\s+)$/u;

/**
 * Addresses and quoted words, which aren't checked. Students quote mistakes in questions such as: What does
 * "informations" mean?
 */
const UNCHECKED_TEXT =
  /(?<!\S)\S*(?:[@/#]|\p{L}\.\p{L})\S*|"[^".!?,\n]+"|(?<!\p{L})'[^'.!?,\n]+'(?!\p{L})/gu;

/**
 * Replaces typographic quotes, and accents that students type instead of quotes, with plain quotes. The text
 * keeps its length, so that the positions of mistakes stay right.
 */
export const withPlainQuotes = (text: string) =>
  text.replace(/[‘’ʼ´\x60′]/g, "'").replace(/[“”«»]/g, '"');

const maskUncheckedText = (text: string) =>
  withPlainQuotes(text).replace(UNCHECKED_TEXT, (found) => 'X'.repeat(found.length));

type Mistake = { from: number; end: number; suggestions: string[]; why: string };

/** Finds common mistakes in a student's text. Returns them in order and without overlaps. */
export const findMistakes = (original: string) => {
  const text = maskUncheckedText(original);
  const found = rules.flatMap(({ find, suggest, why }) =>
    [...text.matchAll(find)].flatMap((match): Mistake[] => {
      const [mistake, ...groups] = match;
      const startsSentence = SENTENCE_START.test(text.slice(0, match.index));
      // Accepts words with a capital letter within a sentence, because they are names.
      if (!startsSentence && /^\p{Lu}\p{Ll}+$/u.test(mistake)) return [];
      const suggestions = suggest(mistake, ...groups).map((one) =>
        startsSentence || /^\p{Lu}|^i\b/u.test(mistake) ? capitalize(one) : one,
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

/**
 * Returns the mistakes in the format of the real writing assistant. There, `mistakeTextToIndex` is the
 * position of the mistake's last character.
 */
export const checkWriting = (text: string) =>
  findMistakes(text).map(({ from, end, suggestions }) => ({
    mistakeText: text.slice(from, end),
    mistakeTextFromIndex: from,
    mistakeTextToIndex: end - 1,
    suggestions: { suggestion: suggestions.map((one) => ({ text: one })) },
  }));

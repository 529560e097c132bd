import { normalizePunctuation } from '@talkvane/utils';

/** The student's answer: a list of slots for each word. An empty slot is `undefined`. */
export type Built = (string | undefined)[][];

/** Parses "[[c,a,t]][[d,og]]" into two words of fragments. Drops empty ones, which nobody could place. */
export const parseChunks = (chunks = '') =>
  chunks
    .trim()
    .slice(2, -2)
    .split(/\]\]\s*\[\[/)
    .map((word) => word.split(',').filter(Boolean))
    .filter((word) => word.length > 0);

export const emptySlots = (words: string[][]): Built =>
  words.map((word) => word.map(() => undefined));

export const setCharInUserAnswer = (
  built: Built,
  word: number,
  slot: number,
  text?: string,
): Built =>
  built.map((slots, w) => (w === word ? slots.map((old, s) => (s === slot ? text : old)) : slots));

const findNextEmptyFragment = (built: Built) => {
  const word = built.findIndex((slots) => slots.includes(undefined));
  return word < 0 ? undefined : ([word, built[word].indexOf(undefined)] as const);
};

export const placeFragment = (built: Built, text: string): Built => {
  const place = findNextEmptyFragment(built);
  return place ? setCharInUserAnswer(built, ...place, text) : built;
};

/** Returns the index in `pool` of the piece in each slot. Equal pieces are matched in their order. */
export const piecesIn = (pool: string[], built: Built) => {
  const taken = new Set<number>();
  return built.map((slots) =>
    slots.map((text) => {
      if (text === undefined) return undefined;
      const piece = pool.findIndex((other, index) => other === text && !taken.has(index));
      taken.add(piece);
      return piece;
    }),
  );
};

/** Removes commas and spaces, because the content separates fragments with commas and editors add spaces. */
const comparable = (text: string) => normalizePunctuation(text).replace(/[,\s]/g, '');

/** Case-sensitive. Content without an answer accepts anything, so that the student can continue. */
export const isBuiltRight = (built: Built, answer?: string) =>
  !built.length || !answer || comparable(built.flat().join('')) === comparable(answer);

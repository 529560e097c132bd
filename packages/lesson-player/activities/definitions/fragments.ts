import { normalizePunctuation } from '@talkvane/utils';

/** The assembled answer: an array of fragments for each word, with `undefined` for the missing ones. */
export type BuiltAnswer = (string | undefined)[][];

/** Parses "[[c,a,t]][[d,og]]" into [["c", "a", "t"], ["d", "og"]]. Ignores empty fragments. */
export const parseChunks = (chunks = '') =>
  chunks
    .trim()
    .slice(2, -2)
    .split(/\]\]\s*\[\[/)
    .map((word) => word.split(',').filter(Boolean))
    .filter((word) => word.length > 0);

export const emptySlots = (words: string[][]): BuiltAnswer =>
  words.map((word) => word.map(() => undefined));

export const setCharInUserAnswer = (
  built: BuiltAnswer,
  word: number,
  slot: number,
  text?: string,
): BuiltAnswer =>
  built.map((slots, w) => (w === word ? slots.map((old, s) => (s === slot ? text : old)) : slots));

const findNextEmptyFragment = (built: BuiltAnswer) => {
  const word = built.findIndex((slots) => slots.includes(undefined));
  return word < 0 ? undefined : ([word, built[word].indexOf(undefined)] as const);
};

export const placeFragment = (built: BuiltAnswer, text: string): BuiltAnswer => {
  const emptySlot = findNextEmptyFragment(built);
  return emptySlot ? setCharInUserAnswer(built, ...emptySlot, text) : built;
};

/**
 * Returns the index in `pool` of each fragment in the student's answer. `pool` contains the shuffled options.
 * Equal fragments get different indexes.
 */
export const poolIndexesOf = (pool: string[], built: BuiltAnswer) => {
  const taken = new Set<number>();
  return built.map((slots) =>
    slots.map((text) => {
      if (text === undefined) return undefined;
      const poolIndex = pool.findIndex((other, index) => other === text && !taken.has(index));
      taken.add(poolIndex);
      return poolIndex;
    }),
  );
};

/** Removes commas and spaces, because the joined fragments may have other ones than the right answer. */
const normalizeAnswer = (text: string) => normalizePunctuation(text).replace(/[,\s]/g, '');

/**
 * Compares the assembled answer with the right one, case-sensitively. If the content has no right answer, every
 * answer is accepted, so that the student can continue.
 */
export const isBuiltAnswerRight = (built: BuiltAnswer, answer?: string) =>
  !built.length || !answer || normalizeAnswer(built.flat().join('')) === normalizeAnswer(answer);

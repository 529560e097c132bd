/** The words of an answer, each a list of places that are empty or hold a fragment. */
export type Built = (string | undefined)[][];

/** "[[c,a,t]][[d,og]]" holds two words. What is empty could never be placed, so it is left out. */
export const parseChunks = (chunks = '') =>
  chunks
    .trim()
    .slice(2, -2)
    .split(/\]\]\s*\[\[/)
    .map((word) => word.split(',').filter(Boolean))
    .filter((word) => word.length > 0);

export const emptySlots = (words: string[][]): Built =>
  words.map((word) => word.map(() => undefined));

export const setSlot = (built: Built, word: number, slot: number, text?: string): Built =>
  built.map((slots, w) => (w === word ? slots.map((old, s) => (s === slot ? text : old)) : slots));

/** Puts a fragment into the first empty place in reading order. */
export const placeFragment = (built: Built, text: string): Built => {
  const word = built.findIndex((slots) => slots.includes(undefined));
  return word < 0 ? built : setSlot(built, word, built[word].indexOf(undefined), text);
};

/** What is left of the pool, in its order. */
export const remainingFragments = (pool: string[], built: Built) => {
  const left = [...pool];
  for (const text of built.flat()) {
    if (text !== undefined) left.splice(left.indexOf(text), 1);
  }
  return left;
};

/**
 * The order is judged. Commas part the fragments, so none can hold one, and editors also type blanks
 * there; apostrophes come in two kinds.
 */
const comparable = (text: string) => text.replace(/[,\s]/g, '').replace(/[‘’]/g, "'");

/** Capitals count. Content without an answer to compare with lets the student go on. */
export const isBuiltRight = (built: Built, answer?: string) =>
  !built.length || !answer || comparable(built.flat().join('')) === comparable(answer);

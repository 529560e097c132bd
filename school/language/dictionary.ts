import { phonetics } from '../seed/dictionary/phonetics';
import { meanings, type Meaning } from '../seed/dictionary/words';

const groupBy = <Item>(items: Item[], key: (item: Item) => unknown) => {
  const groups = new Map<unknown, Item[]>();
  for (const item of items) groups.set(key(item), [...(groups.get(key(item)) ?? []), item]);
  return [...groups.values()];
};

/** The dictionary's entries for a word. `soundsUrl` is the folder with the recorded pronunciations. */
export const define = (query: string, soundsUrl: string) => {
  const toEntry = ({ word, senses, features }: Meaning) => ({
    ...(features && {
      grammaticalFeatures: features.map((text) => ({ text, type: 'Number' })),
    }),
    pronunciations: [
      {
        phoneticSpelling: phonetics[word],
        audioFile: `${soundsUrl}/${word.replaceAll(' ', '-')}.mp3`,
      },
    ],
    senses,
  });
  const known = meanings.filter(({ word }) => word === query.trim().toLowerCase());
  return groupBy(known, ({ origin }) => origin).map((ofOneOrigin) => ({
    word: ofOneOrigin[0].word,
    lexicalEntries: groupBy(ofOneOrigin, ({ category }) => category).map((ofOneClass) => ({
      text: ofOneClass[0].word,
      lexicalCategory: {
        id: ofOneClass[0].category.toLowerCase(),
        text: ofOneClass[0].category,
      },
      entries: ofOneClass.map(toEntry),
    })),
  }));
};

/** The Levenshtein distance: how many letters have to be added, removed or changed. */
const distance = (a: string, b: string) => {
  let row = Array.from({ length: b.length + 1 }, (_, index) => index);
  for (let i = 1; i <= a.length; i++) {
    const next = [i];
    for (let j = 1; j <= b.length; j++) {
      const changed = row[j - 1] + (a[i - 1] === b[j - 1] ? 0 : 1);
      next.push(Math.min(row[j] + 1, next[j - 1] + 1, changed));
    }
    row = next;
  }
  return row[b.length];
};

/** Finds words with a similar spelling. The same word has a score of 100. */
export const similarWords = (query: string) => {
  const wanted = query.trim().toLowerCase().slice(0, 40);
  return Object.keys(phonetics)
    .map((word) => ({
      word,
      score: Math.round(100 * (1 - distance(wanted, word) / Math.max(wanted.length, word.length))),
    }))
    .filter(({ score }) => score >= 50)
    .sort((a, b) => b.score - a.score)
    .slice(0, 8);
};

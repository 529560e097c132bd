export type DictionaryNote = { type: string; text: string };

export type DictionaryExample = { text: string; notes?: DictionaryNote[] };

export type DictionarySense = {
  definitions?: string[];
  domains?: { text: string }[];
  examples?: DictionaryExample[];
  notes?: DictionaryNote[];
  subsenses?: DictionarySense[];
  /**
   * Texts such as "see also big cat". The word to link, "big cat", has the same index in `crossReferences`.
   */
  crossReferenceMarkers?: string[];
  crossReferences?: { text: string }[];
};

/** Removes items without a text. */
export const withoutEmpty = <Item extends { text?: string } | string>(items: Item[] = []) =>
  items.filter((item) => (typeof item === 'string' ? item : item?.text));

type DictionaryPronunciation = { audioFile?: string; phoneticSpelling?: string };

export type DictionaryEntry = {
  grammaticalFeatures?: { text: string; type: string }[];
  pronunciations?: DictionaryPronunciation[];
  /** Missing if the word is only explained in another word's entry. */
  senses?: DictionarySense[];
};

export type DictionaryLexicalEntry = {
  text: string;
  lexicalCategory?: { id: string; text: string };
  entries?: DictionaryEntry[];
};

export type DictionaryWordResult = { word: string; lexicalEntries?: DictionaryLexicalEntry[] };

export const dictionaryResultComparator = (a: DictionaryWordResult, b: DictionaryWordResult) =>
  a.word.localeCompare(b.word);

export const noteTypePriority = (type: string) =>
  ({ wordFormNote: 1, grammaticalNote: 2 })[type] ?? 0;

export const noteComparator = (a: DictionaryNote, b: DictionaryNote) =>
  noteTypePriority(a.type) - noteTypePriority(b.type);

/** Lists each phonetic spelling once, in order of first appearance, with its last audio file. */
export const pronunciationsOf = ({ lexicalEntries = [] }: DictionaryWordResult) => {
  const sounds = new Map<string, string>();
  for (const { entries = [] } of lexicalEntries)
    for (const { pronunciations = [] } of entries)
      for (const { audioFile, phoneticSpelling } of pronunciations)
        if (audioFile && phoneticSpelling) sounds.set(phoneticSpelling, audioFile);
  return [...sounds].map(([phoneticSpelling, audioFile]) => ({ phoneticSpelling, audioFile }));
};

/** The word class, such as "Noun". Entries of the category "residual" have none. */
export const categoryOf = ({ lexicalCategory }: DictionaryLexicalEntry) =>
  lexicalCategory?.id === 'residual' ? undefined : lexicalCategory?.text;

/** The title of an entry: its grammatical features and its word class. */
export const titleOf = ({ grammaticalFeatures = [] }: DictionaryEntry, category = '') => {
  const features = grammaticalFeatures.map(({ text, type }) =>
    category ? `${text ?? ''} ${category}`.trim() : text || type,
  );
  return (features.join(', ') || category).toUpperCase();
};

/**
 * Finds the phrase `link` in `marker`, and returns the texts before and after it. Misses a phrase whose
 * beginning is repeated in the text, such as "a a b" in "a a a b".
 */
export const findLink = (marker: string, link: string) => {
  const words = marker.split(' ');
  const wanted = link.split(' ');
  let matched = 0;
  for (const [index, word] of words.entries()) {
    if (word === wanted[matched]) matched++;
    else matched = word === wanted[0] ? 1 : 0;
    if (matched === wanted.length) {
      return {
        before: words.slice(0, index + 1 - matched).join(' '),
        after: words.slice(index + 1).join(' '),
      };
    }
  }
};

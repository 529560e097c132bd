export type DictionaryNote = { type: string; text: string };

export type DictionaryExample = { text: string; notes?: DictionaryNote[] };

export type DictionarySense = {
  definitions?: string[];
  domains?: { text: string }[];
  examples?: DictionaryExample[];
  notes?: DictionaryNote[];
  subsenses?: DictionarySense[];
  /** Sentences that point to other words, and those words in the same order. */
  crossReferenceMarkers?: string[];
  crossReferences?: { text: string }[];
};

/** What of a list has words. */
export const written = <Item extends { text?: string } | string>(items: Item[] = []) =>
  items.filter((item) => (typeof item === 'string' ? item : item?.text));

type DictionaryPronunciation = { audioFile?: string; phoneticSpelling?: string };

export type DictionaryEntry = {
  grammaticalFeatures?: { text: string; type: string }[];
  pronunciations?: DictionaryPronunciation[];
  /** None for a word that only another one explains. */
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

/** Every spelling once, where it first stands, with the sound that comes last. */
export const pronunciationsOf = ({ lexicalEntries = [] }: DictionaryWordResult) => {
  const sounds = new Map<string, string>();
  for (const { entries = [] } of lexicalEntries)
    for (const { pronunciations = [] } of entries)
      for (const { audioFile, phoneticSpelling } of pronunciations)
        if (audioFile && phoneticSpelling) sounds.set(phoneticSpelling, audioFile);
  return [...sounds].map(([phoneticSpelling, audioFile]) => ({ phoneticSpelling, audioFile }));
};

/** The word class, where there is one. */
export const categoryOf = ({ lexicalCategory }: DictionaryLexicalEntry) =>
  lexicalCategory?.id === 'residual' ? undefined : lexicalCategory?.text;

/** What stands over an entry: its features and its word class. */
export const titleOf = ({ grammaticalFeatures = [] }: DictionaryEntry, category = '') => {
  const features = grammaticalFeatures.map(({ text, type }) =>
    category ? `${text ?? ''} ${category}`.trim() : text || type,
  );
  return (features.join(', ') || category).toUpperCase();
};

/** Where the words of `link` stand in those of `marker`; a scan that failed doesn't go back. */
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

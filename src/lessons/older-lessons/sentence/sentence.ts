import { shuffleWords } from '@talkvane/utils';
import { readUnderlined } from '../blanks/underlined';

/** A sentence to put in order. `slots` are its positions: each holds an index into `words`, or null. */
export type Sentence = { right: string; words: string[]; slots: (number | null)[] };

const obtainWordsFromText = (html?: string) => readUnderlined(html).map(({ text }) => text);

export const createSentence = (html?: string): Sentence => {
  const words = obtainWordsFromText(html);
  return { right: words.join(' '), words: shuffleWords(words), slots: words.map(() => null) };
};

const setWordInUserAnswer = (sentence: Sentence, slot: number, word: number | null): Sentence => ({
  ...sentence,
  slots: sentence.slots.map((old, index) => (index === slot ? word : old)),
});

const findNextEmptyFragment = ({ slots }: Sentence) => slots.indexOf(null);

/** Puts the word at the first free position of the sentence, unless the sentence already contains it. */
export const chooseOptionWithIndex = (sentence: Sentence, word: number) =>
  sentence.slots.includes(word)
    ? sentence
    : setWordInUserAnswer(sentence, findNextEmptyFragment(sentence), word);

export const removeAnswerWithIndex = (sentence: Sentence, slot: number) =>
  setWordInUserAnswer(sentence, slot, null);

export const clearSentence = (sentence: Sentence): Sentence => ({
  ...sentence,
  slots: sentence.slots.map(() => null),
});

export const isRight = ({ right, words, slots }: Sentence) =>
  slots.map((word) => (word === null ? '' : words[word])).join(' ') === right;

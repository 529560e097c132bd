import { useState } from 'react';
import { shuffleWords } from '@talkvane/utils';
import { decodeBlank, extractBlanks } from '../blanks/text';
import { useTries, type WordOption } from '../kit';
import { emptyBoard, fillAnswers, firstEmptySlot, placeWord, removeWord, toOptions } from './board';

/** Moves the words of a sentence between the word bank and the answer, and checks the answer. */
export const useSentence = (text?: string) => {
  const tries = useTries();
  const [words] = useState(() => extractBlanks(text).map(decodeBlank));
  const [options] = useState(() => toOptions(shuffleWords(words)));
  const [board, setBoard] = useState(() => emptyBoard(options));
  const sentence = words.join(' ');
  const resetAllUserAnswers = () => setBoard(emptyBoard(options));

  return {
    ...tries,
    board,
    sentence,
    pick: (option: WordOption) => setBoard(placeWord(board, option, firstEmptySlot(board))),
    remove: ({ key }: WordOption) =>
      setBoard(
        removeWord(
          board,
          board.placed.findIndex((option) => option?.key === key),
        ),
      ),
    checkAnswer: () => {
      // Ignores a second press, because screen readers would announce twice that the sentence is wrong.
      if (tries.verdict === false) return;
      if (board.placed.map((option) => option?.text).join(' ') === sentence) tries.accept();
      else tries.reject(resetAllUserAnswers);
    },
    handleHintPress: () => {
      // Cancels the timer that clears a wrong sentence. Otherwise, it would also remove the words that the hint
      // adds.
      tries.clear();
      const count = tries.hintType === 'hint' ? Math.round(words.length / 2) : words.length;
      setBoard(fillAnswers(options, words, count));
      tries.takeHint();
    },
  };
};

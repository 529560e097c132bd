import { useState } from 'react';
import { mixWords } from '@talkvane/utils';
import { bracketed, readable } from '../blanks/text';
import { useTries, type WordOption } from '../kit';
import { emptyBoard, fillAnswers, firstEmpty, place, takeBack, toOptions } from './board';

/** Moves the words of a sentence between the word bank and the answer, and checks the answer. */
export const useSentence = (text?: string) => {
  const tries = useTries();
  const [words] = useState(() => bracketed(text).map(readable));
  const [options] = useState(() => toOptions(mixWords(words)));
  const [board, setBoard] = useState(() => emptyBoard(options));
  const sentence = words.join(' ');
  const resetAllUserAnswers = () => setBoard(emptyBoard(options));

  return {
    ...tries,
    board,
    sentence,
    pick: (option: WordOption) => setBoard(place(board, option, firstEmpty(board))),
    remove: ({ key }: WordOption) =>
      setBoard(
        takeBack(
          board,
          board.placed.findIndex((option) => option?.key === key),
        ),
      ),
    checkAnswer: () => {
      // Ignores presses while the verdict is shown, otherwise screen readers announce it twice.
      if (tries.verdict === false) return;
      if (board.placed.map((option) => option?.text).join(' ') === sentence) tries.accept();
      else tries.refuse(resetAllUserAnswers);
    },
    handleHintPress: () => {
      // Cancels the reset of the wrong sentence, which would clear the hint.
      tries.clear();
      const count = tries.hintType === 'hint' ? Math.round(words.length / 2) : words.length;
      setBoard(fillAnswers(options, words, count));
      tries.takeHint();
    },
  };
};

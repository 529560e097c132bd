import {
  isAnswerCorrect,
  shuffle,
  uniqueList,
  useShallowMemo,
  useStableCallbacks,
} from '@talkvane/utils';
import constate from 'constate';
import { useState } from 'react';
import { readUnderlined } from './underlined';

type UserAnswers = Record<string, { answer: string; correct: boolean }>;

const obtainPossibleAnswersFromHTMLText = (html?: string) => {
  const words = readUnderlined(html).map(({ text }) => text);
  return { possibleAnswers: shuffle(uniqueList(words)), numberOfAnswersRequired: words.length };
};

const useBlanks = ({ text }: { text?: string }) => {
  /** The answer for each blank, including blanks that the student has emptied again. */
  const [userAnswers, setUserAnswers] = useState<UserAnswers>({});
  const [areErrorsVisible, setErrorsVisible] = useState(false);
  const [task] = useState(() => obtainPossibleAnswersFromHTMLText(text));
  const actions = useStableCallbacks({
    setAnswer: (blank: number, answer: string, correctAnswer: string) => {
      const correct = isAnswerCorrect(answer, correctAnswer);
      setUserAnswers((now) => ({ ...now, [blank]: { answer, correct } }));
      setErrorsVisible(false);
    },
    setErrorsVisible,
  });
  return { state: useShallowMemo({ userAnswers, areErrorsVisible, ...task }), actions };
};

/** The answers of one slide, shared by its blanks and its Check button. */
export const [FillInTheBlankStoreProvider, useStore, useActions] = constate(
  useBlanks,
  ({ state }) => state,
  ({ actions }) => actions,
);

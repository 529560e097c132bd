import { isAnswerCorrect } from '@talkvane/utils';
import constate from 'constate';
import { useMemo, useState } from 'react';

type UserAnswers = Record<string, { answer: string; correct: boolean }>;

const useBlanks = () => {
  /** The answer by blank; one that was emptied again keeps its entry. */
  const [userAnswers, setUserAnswers] = useState<UserAnswers>({});
  const [areErrorsVisible, setErrorsVisible] = useState(false);
  const actions = useMemo(
    () => ({
      setAnswer: (blank: number, answer: string, correctAnswer: string) => {
        const correct = isAnswerCorrect(answer, correctAnswer);
        setUserAnswers((now) => ({ ...now, [blank]: { answer, correct } }));
        setErrorsVisible(false);
      },
      setErrorsVisible,
    }),
    [],
  );
  return { userAnswers, areErrorsVisible, actions };
};

/** The answers of one slide, for its blanks and its check. */
export const [FillInTheBlankStoreProvider, useStore, useActions] = constate(
  useBlanks,
  ({ userAnswers, areErrorsVisible }) =>
    useMemo(() => ({ userAnswers, areErrorsVisible }), [userAnswers, areErrorsVisible]),
  ({ actions }) => actions,
);

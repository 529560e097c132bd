import { useCallback, useState } from 'react';
import { useErrorEffect } from '../../ui/activity';
import type { CompleteSlide } from './lesson';

/** The result of checking a slide's answers. Students can try again until all are right. */
export const useAnswerCheck = (completeSlide: CompleteSlide) => {
  const { playError } = useErrorEffect();
  const [result, setResult] = useState<'right' | 'wrong'>();
  const isSolved = result === 'right';

  const check = (isRight: boolean) => {
    if (isSolved) return;
    setResult(isRight ? 'right' : 'wrong');
    if (isRight) completeSlide();
    else playError();
  };
  /** Resets a wrong result when the student changes the answer. */
  const clearMistake = useCallback(
    () => setResult((last) => (last === 'wrong' ? undefined : last)),
    [],
  );
  return { isSolved, isWrong: result === 'wrong', check, clearMistake };
};

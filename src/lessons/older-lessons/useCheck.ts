import { useCallback, useState } from 'react';
import { useErrorEffect } from '../../ui/activity';
import type { CompleteSlide } from './lesson';

/** What became of a slide's answers, which can be checked until they are right. */
export const useCheck = (completeSlide: CompleteSlide) => {
  const { playError } = useErrorEffect();
  const [result, setResult] = useState<'right' | 'wrong'>();
  const isSolved = result === 'right';

  const check = (isRight: boolean) => {
    if (isSolved) return;
    setResult(isRight ? 'right' : 'wrong');
    if (isRight) completeSlide();
    else playError();
  };
  /** For another answer, which nobody has judged yet. */
  const clearMistake = useCallback(
    () => setResult((last) => (last === 'wrong' ? undefined : last)),
    [],
  );
  return { isSolved, isWrong: result === 'wrong', check, clearMistake };
};

import { useLayoutEffect, useState } from 'react';
import { useFeedbackSounds } from '../../../sound';
import { useActivityContext, useDelayed } from '../../../state';
import { useVibration, type HintType } from '../kit';
import { useDibContext } from './DibStore';
import { hasAnswer, isFilled } from './store';

const ERROR_MS = 2000;
const HINTED_BLANKS: Record<HintType, number> = { hint: 2, answer: 4 };

/** Keeps the blanks of a text for as long as it is shown, and judges them. */
export const useBlanks = (answers: string[], isTyped: boolean) => {
  const { completeCurrentActivity } = useActivityContext();
  const { store: isComplete, actions, getState } = useDibContext((state) => state.complete);
  const { store: isJudged } = useDibContext((state) => state.areErrorsVisible);
  const { store: isReady } = useDibContext(isFilled);
  const { store: isStarted } = useDibContext((state) => state.userAnswers.some(hasAnswer));
  const { playSuccess, playError } = useFeedbackSounds();
  const { vibrate } = useVibration();
  const later = useDelayed();
  const [isHintOffered, setHintOffered] = useState(false);
  const [hintType, setHintType] = useState<HintType>('hint');

  useLayoutEffect(() => {
    actions.setPossibleAnswers(answers);
    return actions.reset;
  }, [actions, answers]);

  const check = () => {
    const { areErrorsVisible, userAnswers } = getState();
    if (areErrorsVisible) return;
    actions.setErrorsVisible(true);
    if (userAnswers.every(({ correct }) => correct)) {
      actions.markAsComplete();
      completeCurrentActivity();
      playSuccess();
      return;
    }
    playError();
    vibrate();
    // Typed words stay to be read again; picked ones leave their blanks marked.
    if (!isTyped) actions.resetIncorrectAnswers();
    later(ERROR_MS, () => {
      if (isTyped) actions.resetIncorrectAnswers();
      actions.setErrorsVisible(false);
      setHintOffered(true);
    });
  };
  const handleHintPress = () => {
    actions.fillAnswers(HINTED_BLANKS[hintType]);
    setHintType('answer');
  };
  return {
    isComplete,
    /** What became of the last check, while that is shown. */
    isRight: isJudged ? isComplete : undefined,
    isReady,
    isStarted,
    isHintOffered,
    hintType,
    check,
    handleHintPress,
  };
};

import { isWebPlatform } from '@talkvane/themes';
import { stepChoices } from '../../choices';
import type { ActivitySlide } from '../../content/slide';
import { useActivityContext } from '../../state';
import { StepWayOn, useAnswering, useFade, useShuffled, useStepScroll } from '../steps';

/** How long a question takes to go before the next one comes. */
const LEAVING_MS = 800;

/** The question of each step: its options, what an answer leads to, and the way on. */
export const useComprehension = ({
  verdictMs = 800,
  fades = false,
  hasCommonText = false,
  isTrueBeginner,
}: {
  /** The time from the answer to the way on. */
  verdictMs?: number;
  /** Whether the question goes softly before the next one comes. */
  fades?: boolean;
  hasCommonText?: boolean;
  isTrueBeginner?: ActivitySlide['trueBeginner'];
}) => {
  const { currentStep: step, currentStepIndex } = useActivityContext();
  const { isOpen, isAnswered, isCorrect, round, answer: record, advance } = useAnswering();
  const { view, scrollToEnd } = useStepScroll(isAnswered, hasCommonText);
  const { opacity, fadeOut, fadeIn } = useFade();
  const { answer, options } = stepChoices(step, isTrueBeginner);

  const goOn = () => {
    if (!fades) return advance();
    fadeOut();
    advance(LEAVING_MS, fadeIn);
  };
  return {
    step,
    page: {
      view,
      image: step?.image,
      footer: isAnswered && <StepWayOn isCorrect={isCorrect} onPress={goOn} />,
    },
    /** How visible the question is. */
    opacity,
    choice: {
      options: useShuffled(options, currentStepIndex),
      answer,
      disabled: !isOpen,
      index: round,
      checkButtonActive: !isWebPlatform,
      onAnswer: (isRight: boolean) => record(isRight, verdictMs),
      scrollToEnd,
    },
  };
};

import type { ViewStyle } from 'react-native';
import { isWebPlatform } from '@talkvane/themes';
import { ContinueButton } from '../../pieces';
import { stepChoices } from '../../choices';
import { useActivityContext } from '../../state';
import { useStepScroll } from './StepPage';
import { useAnswering } from './useAnswering';
import { useShuffled } from './useShuffled';

/** A column of answers, narrower than the page. */
export const centred: ViewStyle = { maxWidth: 576 };

/** The question of each step: its options, what an answer leads to, and the way on. */
export const useQuestion = ({
  isTranslated = false,
  allOptions,
  verdictMs = 800,
  turnMs,
  hasCommonText,
}: {
  /** Whether true beginners choose among translations. */
  isTranslated?: boolean;
  /** What is offered in place of the step's own options. */
  allOptions?: string[];
  /** The time from the answer to the way on. */
  verdictMs?: number;
  /** The time in which the question goes softly before the next one comes. */
  turnMs?: number;
  hasCommonText?: boolean;
}) => {
  const { currentActivity: slide, currentStep: step, currentStepIndex } = useActivityContext();
  const answering = useAnswering();
  const { isAnswered, isCorrect, answer: record } = answering;
  const { view, scrollToEnd } = useStepScroll(isAnswered, hasCommonText);
  const { answer, options } = stepChoices(step, isTranslated && slide.trueBeginner);
  return {
    step,
    /** How visible the question is. */
    opacity: answering.opacity,
    isRecorded: answering.isRecorded,
    isCorrect,
    page: {
      view,
      image: step?.image,
      footer: isAnswered && (
        <ContinueButton
          isCorrect={isCorrect}
          feedbackTitle={step?.feedbackTitle}
          feedback={step?.feedback}
          onPress={() => answering.advance(turnMs)}
        />
      ),
    },
    choice: {
      options: useShuffled(allOptions ?? options, currentStepIndex),
      answer,
      disabled: !answering.isOpen,
      index: answering.round,
      checkButtonActive: !isWebPlatform,
      onAnswer: (isRight: boolean) => record(isRight, verdictMs),
      scrollToEnd,
    },
  };
};

import type { ViewStyle } from 'react-native';
import { isWebPlatform } from '@talkvane/themes';
import { ContinueButton } from '../../pieces';
import { stepChoices } from '../../choices';
import { useActivityContext } from '../../state';
import { useStepScroll } from './StepPage';
import { useAnswering } from './useAnswering';
import { useShuffled } from './useShuffled';

/** The style of a column of answers, which is narrower than the page. */
export const centered: ViewStyle = { maxWidth: 576 };

/** Handles a question with options: shuffles them, stores the student's answer and provides the Next button. */
export const useQuestion = ({
  isTranslated = false,
  allOptions,
  verdictMs = 800,
  fadeOutMs,
  hasCommonText,
}: {
  /** Whether true beginners see the options translated. */
  isTranslated?: boolean;
  /** Options to show instead of the step's own. */
  allOptions?: string[];
  /** The delay between the answer and the Next button. */
  verdictMs?: number;
  /** How long the question fades out before the next one appears. */
  fadeOutMs?: number;
  hasCommonText?: boolean;
}) => {
  const { currentActivity: slide, currentStep: step, currentStepIndex } = useActivityContext();
  const answering = useAnswering();
  const { isAnswered, isCorrect, answer: record } = answering;
  const { view, scrollToEnd } = useStepScroll(isAnswered, hasCommonText);
  const { answer, options } = stepChoices(step, isTranslated && slide.trueBeginner);
  return {
    step,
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
          onPress={() => answering.advance(fadeOutMs)}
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

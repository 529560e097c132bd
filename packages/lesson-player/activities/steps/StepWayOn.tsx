import { ContinueButton } from '../../atoms';
import { useActivityContext } from '../../state';

/** The way on from an answered question, with what the lesson says about it. */
export const StepWayOn = (props: { isCorrect: boolean; onPress: () => void }) => {
  const { currentStep: step } = useActivityContext();
  return (
    <ContinueButton {...props} feedbackTitle={step?.feedbackTitle} feedback={step?.feedback} />
  );
};

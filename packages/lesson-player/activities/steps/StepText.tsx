import { CollapsableText } from '../../pieces';
import { useActivityContext } from '../../state';

/** The transcript of a step's sound. Hidden until the student opens it. */
export const StepText = () => {
  const { currentStep: step } = useActivityContext();
  return (
    <CollapsableText
      text={step?.text}
      translationText={step?.textTranslation}
      showHideBottom={false}
    />
  );
};

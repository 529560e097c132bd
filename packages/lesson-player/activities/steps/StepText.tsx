import { CollapsableText } from '../../pieces';
import { useActivityContext } from '../../state';

/** The transcript of a step's sound, which the student can open. */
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

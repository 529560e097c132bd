import { CollapsableText } from '../../pieces';
import { useActivityContext } from '../../state';

/** What a step's sound says, for who opens it to read along. */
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

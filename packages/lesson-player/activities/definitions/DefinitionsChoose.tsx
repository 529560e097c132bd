import { StyleSheet } from 'react-native';
import { ThemedText } from '../../pieces';
import { OptionChooseContainer, trueBeginnerStr } from '../../choices';
import { AudioPlayerWithProvider } from '../../sound';
import { useActivityContext } from '../../state';
import { Band, centred, StepPage, StepText, TEXT_INSET, useBarColors, useQuestion } from '../steps';

/** Listen and pick the answer. */
export const DefinitionsChoose = () => {
  const bar = useBarColors();
  const { step, page, choice } = useQuestion({ isTranslated: true });
  return (
    <StepPage {...page} imageSize="largeImage">
      <Band>
        <AudioPlayerWithProvider url={step?.audio} {...bar} />
        {!!step?.audio && <StepText />}
      </Band>
      <OptionChooseContainer {...choice} containerStyle={centred} />
    </StepPage>
  );
};

/** Read and pick the sound. */
export const DefinitionsChooseAudio = () => {
  const { currentActivity: slide } = useActivityContext();
  const { step, page, choice } = useQuestion({ verdictMs: 0 });
  return (
    <StepPage {...page}>
      <Band>
        <ThemedText type="onPrimary" style={styles.prompt}>
          {trueBeginnerStr(step, 'text', slide.trueBeginner)}
        </ThemedText>
      </Band>
      <OptionChooseContainer {...choice} checkButtonActive audioMode containerStyle={centred} />
    </StepPage>
  );
};

/** Look and pick the answer. */
export const DefinitionsImage = () => {
  const { step, page, choice } = useQuestion({ isTranslated: true });
  return (
    <StepPage {...page} imageSize="largeImage">
      <Band>{!!step?.audio && <StepText />}</Band>
      <OptionChooseContainer {...choice} containerStyle={centred} />
    </StepPage>
  );
};

const styles = StyleSheet.create({ prompt: { paddingHorizontal: TEXT_INSET } });

import { StyleSheet } from 'react-native';
import { ThemedText } from '../../pieces';
import { OptionChooseContainer, trueBeginnerStr } from '../../choices';
import { AudioPlayerWithProvider } from '../../sound';
import { useActivityContext } from '../../state';
import {
  Band,
  centered,
  StepPage,
  StepText,
  TEXT_INSET,
  useAudioPlayerColors,
  useQuestion,
} from '../steps';

/** The student hears a sound and picks the matching answer. */
export const DefinitionsChoose = () => {
  const playerColors = useAudioPlayerColors();
  const { step, page, choice } = useQuestion({ isTranslated: true });
  return (
    <StepPage {...page} imageSize="largeImage">
      <Band>
        <AudioPlayerWithProvider url={step?.audio} {...playerColors} />
        {!!step?.audio && <StepText />}
      </Band>
      <OptionChooseContainer {...choice} containerStyle={centered} />
    </StepPage>
  );
};

/** The student reads a text and picks the matching sound. */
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
      <OptionChooseContainer {...choice} checkButtonActive audioMode containerStyle={centered} />
    </StepPage>
  );
};

/** The student sees an image and picks the matching answer. */
export const DefinitionsImage = () => {
  const { step, page, choice } = useQuestion({ isTranslated: true });
  return (
    <StepPage {...page} imageSize="largeImage">
      <Band>{!!step?.audio && <StepText />}</Band>
      <OptionChooseContainer {...choice} containerStyle={centered} />
    </StepPage>
  );
};

const styles = StyleSheet.create({ prompt: { paddingHorizontal: TEXT_INSET } });

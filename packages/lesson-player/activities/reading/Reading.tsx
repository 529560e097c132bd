import { StyleSheet, View } from 'react-native';
import { Card, CollapsableText, ContinueButton, maxWidthBox, Title } from '../../atoms';
import { useColors } from '../../provider';
import { AudioPlayerWithContext, AudioPlayerWithProvider, SoundProvider } from '../../sound';
import { useActivityContext } from '../../state';
import { Band, StepPage, TEXT_INSET } from '../steps';
import { ReadAlongText } from './ReadAlongText';

const useBarColors = () => {
  const colors = useColors();
  return {
    barContainerColor: colors.primaryOpacity,
    activeColor: colors.onPrimary,
    inactiveColor: colors.onPrimary,
  };
};

/** Read along with a voice. Heard to its end it is done. */
export const Reading = () => {
  const bar = useBarColors();
  const { currentActivity: slide, ...lesson } = useActivityContext();
  const { isCurrentActivityComplete, completeCurrentActivity, goNextWithoutSteps } = lesson;
  return (
    <StepPage
      image={slide.image}
      footer={isCurrentActivityComplete && <ContinueButton onPress={goNextWithoutSteps} />}
    >
      <SoundProvider url={slide.textAudio}>
        <Band>
          <Title style={styles.title}>{slide.title}</Title>
          <AudioPlayerWithContext {...bar} isAwaited onReproduce={completeCurrentActivity} />
        </Band>
        <View style={[maxWidthBox, styles.text]}>
          <Card>
            <ReadAlongText record={slide} isTrueBeginner={slide.trueBeginner} />
          </Card>
        </View>
      </SoundProvider>
    </StepPage>
  );
};

/** Listen first; what was said can be opened. */
export const ReadingListening = () => {
  const bar = useBarColors();
  const { currentActivity: slide, ...lesson } = useActivityContext();
  const { isCurrentActivityComplete, completeCurrentActivity, goNextWithoutSteps } = lesson;
  return (
    <StepPage
      image={slide.imagen}
      imageSize="largeImage"
      footer={isCurrentActivityComplete && <ContinueButton onPress={goNextWithoutSteps} />}
    >
      <Band>
        <Title style={styles.title}>{slide.title}</Title>
        <AudioPlayerWithProvider
          url={slide.audio}
          {...bar}
          isAwaited
          onReproduce={completeCurrentActivity}
        />
        {!!slide.audio && (
          <CollapsableText
            text={slide.transcription}
            translationText={slide.transcriptionTranslation}
            isMarkdown
          />
        )}
      </Band>
    </StepPage>
  );
};

const styles = StyleSheet.create({
  text: { padding: 15 },
  title: { paddingHorizontal: TEXT_INSET },
});

import { StyleSheet } from 'react-native';
import { ContinueButton } from '../../pieces';
import { CardHeader } from '../../frame';
import { useColors } from '../../provider';
import { AudioPlayerWithContext, IconAudioPlayerWithContext, SoundProvider } from '../../sound';
import { useActivityContext, useCompleteOnShow } from '../../state';
import { Band, PageCard, SlideVideo, StepPage, useStepScroll } from '../steps';
import { ReadAlongText } from './ReadAlongText';

/** Words and phrases, each with its sound and a text about it. */
export const VocabularyRead = () => {
  const colors = useColors();
  const { currentActivity: slide, currentStep: step, ...lesson } = useActivityContext();
  const { currentStepIndex, isCurrentStepComplete, completeCurrentStep, goNext } = lesson;
  // Doesn't scroll down when the step is complete, because the student may still be reading the text.
  const { view } = useStepScroll(false);
  const complete = () => completeCurrentStep();
  const hasTextAudio = !!step?.textAudio;
  const titleAudioComplete = hasTextAudio ? undefined : complete;
  return (
    <StepPage
      view={view}
      image={step?.image}
      footer={isCurrentStepComplete && <ContinueButton onPress={goNext} />}
    >
      <Band>
        <SoundProvider key={currentStepIndex} url={step?.titleAudio}>
          <IconAudioPlayerWithContext text={step?.title} onReproduce={titleAudioComplete} />
        </SoundProvider>
      </Band>
      <PageCard>
        <SoundProvider key={currentStepIndex} url={step?.textAudio}>
          {hasTextAudio && (
            <CardHeader>
              <AudioPlayerWithContext
                barContainerColor={colors.grayLight}
                activeColor={colors.primary}
                inactiveColor={colors.grayDark}
                containerStyle={styles.sound}
                isRequired
                onReproduce={complete}
              />
            </CardHeader>
          )}
          {!!step && <ReadAlongText record={step} isTrueBeginner={slide.trueBeginner} />}
        </SoundProvider>
      </PageCard>
    </StepPage>
  );
};

/** A video. The student can continue without watching it to the end. */
export const VocabularyVideo = () => {
  const colors = useColors();
  const { currentActivity: slide, goNextActivity } = useActivityContext();
  const isComplete = useCompleteOnShow();
  return (
    <StepPage footer={isComplete && <ContinueButton onPress={goNextActivity} />}>
      <SlideVideo src={slide.url} style={{ backgroundColor: colors.onBackground }} />
    </StepPage>
  );
};

const styles = StyleSheet.create({
  sound: { flex: 1 },
});

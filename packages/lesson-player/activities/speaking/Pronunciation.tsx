import { StyleSheet } from 'react-native';
import { ContinueButton, TranslatableText } from '../../pieces';
import { AudioPlayerWithContext, SoundProvider } from '../../sound';
import { useActivityContext } from '../../state';
import { Band, PageCard, StepPage, useAudioPlayerColors, useStepScroll } from '../steps';
import { IconAudioRecorder } from './IconAudioRecorder';

/** The student hears a text, repeats it, and can listen to their own recording. */
export const Pronunciation = () => {
  const playerColors = useAudioPlayerColors();
  const { currentStep: step, currentStepIndex, ...lesson } = useActivityContext();
  const { isCurrentStepComplete, completeCurrentStep, goNext } = lesson;
  const { view } = useStepScroll(isCurrentStepComplete);

  return (
    <SoundProvider url={step?.audio}>
      <StepPage
        view={view}
        image={step?.image}
        footer={isCurrentStepComplete && <ContinueButton onPress={goNext} />}
      >
        <Band>
          <AudioPlayerWithContext {...playerColors} />
        </Band>
        <PageCard style={styles.text}>
          <TranslatableText translation={step?.textTranslation} isHtml>
            {step?.text}
          </TranslatableText>
        </PageCard>
        <IconAudioRecorder
          key={currentStepIndex}
          index={currentStepIndex}
          isRecorded={() => completeCurrentStep()}
        />
      </StepPage>
    </SoundProvider>
  );
};

const styles = StyleSheet.create({ text: { paddingBottom: 0 } });

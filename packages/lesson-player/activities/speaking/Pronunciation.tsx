import { StyleSheet, View } from 'react-native';
import { Card, ContinueButton, maxWidthBox, TranslatableText } from '../../atoms';
import { useColors } from '../../provider';
import { AudioPlayerWithContext, SoundProvider } from '../../sound';
import { useActivityContext } from '../../state';
import { Band, StepPage, useStepScroll } from '../steps';
import { IconAudioRecorder } from './IconAudioRecorder';

/** Listen, say it yourself, and compare. */
export const Pronunciation = () => {
  const colors = useColors();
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
          <AudioPlayerWithContext
            barContainerColor={colors.primaryOpacity}
            activeColor={colors.onPrimary}
            inactiveColor={colors.onPrimary}
          />
        </Band>
        <View style={[maxWidthBox, styles.text]}>
          <Card>
            <TranslatableText translation={step?.textTranslation} isHtml>
              {step?.text}
            </TranslatableText>
          </Card>
        </View>
        <IconAudioRecorder
          key={currentStepIndex}
          index={currentStepIndex}
          isRecorded={() => completeCurrentStep()}
        />
      </StepPage>
    </SoundProvider>
  );
};

const styles = StyleSheet.create({ text: { padding: 15, paddingBottom: 0 } });

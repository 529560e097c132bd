import { Animated, StyleSheet } from 'react-native';
import { ContinueButton, TranslatableText } from '../../pieces';
import { useActivityContext } from '../../state';
import { Band, BandTitle, PageCard, StepPage, useAnswering, useStepScroll } from '../steps';
import { TrueFalseContainer } from './TrueFalseContainer';

const VERDICT_MS = 500;
const FADE_OUT_MS = 800;

/** The student marks statements about a text as true or false. Wrong answers aren't repeated. */
export const ComprehensionTrueFalse = () => {
  const { currentActivity: slide, currentStep: step, currentStepIndex } = useActivityContext();
  const { opacity, isOpen, isAnswered, isCorrect, answer, advance } = useAnswering();
  const { view } = useStepScroll(isAnswered, true);

  return (
    <StepPage
      view={view}
      footer={
        isAnswered && <ContinueButton isCorrect={isCorrect} onPress={() => advance(FADE_OUT_MS)} />
      }
    >
      <PageCard style={styles.text}>
        <TranslatableText translation={slide.textTranslation} isHtml>
          {slide.text}
        </TranslatableText>
      </PageCard>
      <Band>
        <Animated.View style={{ opacity }}>
          <BandTitle>{step?.question}</BandTitle>
        </Animated.View>
      </Band>
      <TrueFalseContainer
        blocked={!isOpen}
        correctAnswer={!!step?.answer}
        // Keeps the verdict visible until the next statement appears.
        index={currentStepIndex}
        onAnswer={(isRight) => answer(isRight, VERDICT_MS, true)}
      />
    </StepPage>
  );
};

const styles = StyleSheet.create({
  text: { paddingTop: 0 },
});

import { isWebPlatform } from '@talkvane/themes';
import { StyleSheet } from 'react-native';
import { CollapsableText, ThemedText } from '../../atoms';
import { OptionChooseContainer, stepChoices, trueBeginnerStr } from '../../choices';
import { useColors } from '../../provider';
import { AudioPlayerWithProvider } from '../../sound';
import { useActivityContext } from '../../state';
import {
  Band,
  StepPage,
  StepWayOn,
  TEXT_INSET,
  useAnswering,
  useShuffled,
  useStepScroll,
} from '../steps';
import { centred } from './styles';

const VERDICT_MS = 800;

/** What the three plain members of the family have in common; they differ in their prompts. */
const useQuestion = (isTrueBeginner?: boolean | string) => {
  const { currentStep: step, currentStepIndex } = useActivityContext();
  const answering = useAnswering();
  const { answer, options } = stepChoices(step, isTrueBeginner);
  const { isOpen, round, isAnswered, isCorrect, advance } = answering;
  const { view, scrollToEnd } = useStepScroll(isAnswered);
  const resetAndGoNextStep = () => advance();
  return {
    step,
    answering,
    page: {
      view,
      image: step?.image,
      footer: isAnswered && <StepWayOn isCorrect={isCorrect} onPress={resetAndGoNextStep} />,
    },
    choice: {
      options: useShuffled(options, currentStepIndex),
      answer,
      disabled: !isOpen,
      index: round,
      scrollToEnd,
      containerStyle: centred,
    },
  };
};

const StepText = () => {
  const { currentStep: step } = useActivityContext();
  return (
    !!step?.audio && (
      <CollapsableText
        text={step.text}
        translationText={step.textTranslation}
        showHideBottom={false}
      />
    )
  );
};

/** Listen and pick the answer. */
export const DefinitionsChoose = () => {
  const colors = useColors();
  const { currentActivity: slide } = useActivityContext();
  const { step, page, choice, answering } = useQuestion(slide.trueBeginner);
  return (
    <StepPage {...page} imageSize="largeImage">
      <Band>
        <AudioPlayerWithProvider
          url={step?.audio}
          barContainerColor={colors.primaryOpacity}
          activeColor={colors.onPrimary}
          inactiveColor={colors.onPrimary}
        />
        <StepText />
      </Band>
      <OptionChooseContainer
        {...choice}
        checkButtonActive={!isWebPlatform}
        onAnswer={(isRight) => answering.answer(isRight, VERDICT_MS)}
      />
    </StepPage>
  );
};

/** Read and pick the sound. */
export const DefinitionsChooseAudio = () => {
  const { currentActivity: slide } = useActivityContext();
  const { step, page, choice, answering } = useQuestion();
  return (
    <StepPage {...page}>
      <Band>
        <ThemedText type="onPrimary" style={styles.prompt}>
          {trueBeginnerStr(step, 'text', slide.trueBeginner)}
        </ThemedText>
      </Band>
      <OptionChooseContainer
        {...choice}
        audioMode
        onAnswer={(isRight) => answering.answer(isRight, 0)}
      />
    </StepPage>
  );
};

/** Look and pick the answer. */
export const DefinitionsImage = () => {
  const { currentActivity: slide } = useActivityContext();
  const { step, page, choice, answering } = useQuestion(slide.trueBeginner);
  return (
    <StepPage {...page} imageSize="largeImage">
      <Band>{!!step?.audio && <StepText />}</Band>
      <OptionChooseContainer
        {...choice}
        checkButtonActive={!isWebPlatform}
        onAnswer={(isRight) => answering.answer(isRight, VERDICT_MS)}
      />
    </StepPage>
  );
};

const styles = StyleSheet.create({ prompt: { paddingHorizontal: TEXT_INSET } });

import { Animated, StyleSheet } from 'react-native';
import { isWebPlatform } from '@talkvane/themes';
import { Flights, ThemedText } from '../../atoms';
import { OptionChooseContainer, stepChoices, trueBeginnerStr } from '../../choices';
import { useActivityContext } from '../../state';
import {
  Band,
  CardOnBand,
  StepPage,
  StepWayOn,
  useAnswering,
  useFade,
  useShuffled,
  useStepScroll,
} from '../steps';
import { AnswerBox } from './AnswerBox';
import { centred } from './styles';

const VERDICT_MS = 800;

/** A right answer moves from the options into its box, over those below it. */
const useFilling = (all: string[], answer: string, turnMs: number) => {
  const { currentStep: step, currentStepIndex } = useActivityContext();
  const { opacity, fadeOut, fadeIn } = useFade();
  const answering = useAnswering();
  const { phase, isOpen, isAnswered, isCorrect, round, advance } = answering;
  const { view, scrollToEnd } = useStepScroll(isAnswered);
  const options = useShuffled(all, currentStepIndex);
  const isRevealed = isCorrect && (isAnswered || phase === 'leaving');
  return {
    answering,
    opacity,
    found: isRevealed ? answer : undefined,
    page: {
      view,
      image: step?.image,
      footer: isAnswered && (
        <StepWayOn
          isCorrect={isCorrect}
          onPress={() => {
            fadeOut();
            advance(turnMs, fadeIn);
          }}
        />
      ),
    },
    choice: {
      options: isRevealed ? options.filter((option) => option !== answer) : options,
      answer,
      disabled: !isOpen,
      index: round,
      scrollToEnd,
    },
  };
};

/** Pick what belongs to the text on the card. */
export const DefinitionsList = () => {
  const { currentActivity: slide, currentStep: step } = useActivityContext();
  const { answer, options } = stepChoices(step);
  const { answering, opacity, found, page, choice } = useFilling(options, answer, 800);
  return (
    <Flights>
      <StepPage {...page}>
        <CardOnBand style={{ zIndex: found ? 1 : 0 }}>
          <ThemedText isMarkdown style={styles.text}>
            {trueBeginnerStr(step, 'text', slide.trueBeginner)}
          </ThemedText>
          <Animated.View style={{ opacity }}>
            <AnswerBox answer={found} color="primary" textColor="gray" />
          </Animated.View>
        </CardOnBand>
        <OptionChooseContainer
          {...choice}
          onAnswer={(isRight) => answering.answer(isRight, VERDICT_MS)}
        />
      </StepPage>
    </Flights>
  );
};

/** Pick, among the answers of all steps, the one that belongs to this text. */
export const DefinitionsMatch = () => {
  const { currentActivity: slide, currentStep: step, currentSteps } = useActivityContext();
  const answers = currentSteps.flatMap((each) => (each?.answer ? [`${each.answer}`] : []));
  const { answering, opacity, found, page, choice } = useFilling(
    answers,
    `${step?.answer ?? ''}`,
    400,
  );
  return (
    <Flights>
      <StepPage {...page}>
        <Band style={{ zIndex: found ? 1 : 0 }}>
          <Animated.View style={{ opacity }}>
            <AnswerBox answer={found} color="onPrimary" />
          </Animated.View>
          <ThemedText type="onPrimary" style={styles.prompt}>
            {trueBeginnerStr(step, 'text', slide.trueBeginner)}
          </ThemedText>
        </Band>
        <OptionChooseContainer
          {...choice}
          // The mark on the choice goes as the way on comes.
          index={answering.isAnswered || answering.phase === 'leaving' ? -1 : choice.index}
          containerStyle={centred}
          checkButtonActive={!isWebPlatform}
          onAnswer={(isRight) => answering.answer(isRight, VERDICT_MS)}
        />
      </StepPage>
    </Flights>
  );
};

const styles = StyleSheet.create({
  text: { padding: 16 },
  prompt: { textAlign: 'center' },
});

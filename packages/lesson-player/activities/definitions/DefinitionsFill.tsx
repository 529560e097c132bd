import { Animated, StyleSheet } from 'react-native';
import { Flights, ThemedText } from '../../pieces';
import { OptionChooseContainer, trueBeginnerStr } from '../../choices';
import { useActivityContext } from '../../state';
import { Band, CardOnBand, centred, StepPage, useQuestion } from '../steps';
import { AnswerBox } from './AnswerBox';

/** A right answer moves from the options into its box, over those below it. */
const useFilling = (turnMs: number, allOptions?: string[]) => {
  const { choice, ...question } = useQuestion({ turnMs, allOptions });
  const found = question.isRecorded && question.isCorrect ? choice.answer : undefined;
  const options = choice.options.filter((option) => option !== found);
  return { ...question, found, choice: { ...choice, options } };
};

/** Pick what belongs to the text on the card. */
export const DefinitionsList = () => {
  const { currentActivity: slide } = useActivityContext();
  const { step, opacity, found, page, choice } = useFilling(800);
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
        <OptionChooseContainer {...choice} checkButtonActive />
      </StepPage>
    </Flights>
  );
};

/** Pick, among the answers of all steps, the one that belongs to this text. */
export const DefinitionsMatch = () => {
  const { currentActivity: slide, currentSteps } = useActivityContext();
  const answers = currentSteps.flatMap((each) => (each?.answer ? [`${each.answer}`] : []));
  const { step, opacity, found, page, choice, isRecorded } = useFilling(400, answers);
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
          index={isRecorded ? -1 : choice.index}
          containerStyle={centred}
        />
      </StepPage>
    </Flights>
  );
};

const styles = StyleSheet.create({
  text: { padding: 16 },
  prompt: { textAlign: 'center' },
});

import { Animated, StyleSheet } from 'react-native';
import { MoveAnimations, ThemedText } from '../../pieces';
import { OptionChooseContainer, trueBeginnerStr } from '../../choices';
import { useActivityContext } from '../../state';
import { Band, CardOnBand, centered, StepPage, useQuestion } from '../steps';
import { AnswerBox } from './AnswerBox';

/** Like `useQuestion`, but moves a right answer from the options to the `AnswerBox`. */
const useAnswerBoxQuestion = (fadeOutMs: number, allOptions?: string[]) => {
  const { choice, ...question } = useQuestion({ fadeOutMs, allOptions });
  const found = question.isRecorded && question.isCorrect ? choice.answer : undefined;
  const options = choice.options.filter((option) => option !== found);
  return { ...question, found, choice: { ...choice, options } };
};

/** The student picks the answer that belongs to the text on the card. */
export const DefinitionsList = () => {
  const { currentActivity: slide } = useActivityContext();
  const { step, opacity, found, page, choice } = useAnswerBoxQuestion(800);
  return (
    <MoveAnimations>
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
    </MoveAnimations>
  );
};

/** The student picks the answer that belongs to the text. The options are the answers of all steps. */
export const DefinitionsMatch = () => {
  const { currentActivity: slide, currentSteps } = useActivityContext();
  const answers = currentSteps.flatMap((each) => (each?.answer ? [`${each.answer}`] : []));
  const { step, opacity, found, page, choice, isRecorded } = useAnswerBoxQuestion(400, answers);
  return (
    <MoveAnimations>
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
          // A new `index` clears the student's choice. So the check mark or cross disappears when the Next
          // button appears.
          index={isRecorded ? -1 : choice.index}
          containerStyle={centered}
        />
      </StepPage>
    </MoveAnimations>
  );
};

const styles = StyleSheet.create({
  text: { padding: 16 },
  prompt: { textAlign: 'center' },
});

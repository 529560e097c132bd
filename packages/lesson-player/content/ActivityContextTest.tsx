import { StyleSheet, View } from 'react-native';
import { Button, ThemedText } from '../pieces';
import { PlayerContexts } from '../provider/contexts';
import { useActivity, type LessonOptions } from '../state';

const word = (isDone: unknown) => (isDone ? 'TRUE' : 'FALSE');

/** A developer tool that shows a lesson's state, with a button for each action. */
export const ActivityContextTest = ({
  slides,
  bookmark,
  finishLesson,
}: Pick<LessonOptions, 'slides' | 'bookmark' | 'finishLesson'>) => {
  const lesson = useActivity({ slides, bookmark, finishLesson });
  const steps = lesson.stepsCompletions.map(
    (statuses) => `\n[ ${statuses?.map(word) ?? 'NULL'} ] `,
  );
  return (
    <PlayerContexts config={{}}>
      <View style={styles.page}>
        <ThemedText>ACTIVITY COMPLETIONS: {lesson.completions.map(word).join()}</ThemedText>
        <ThemedText>STEP COMPLETIONS: {steps.join('')}</ThemedText>
        <ThemedText>CURRENT INDEX: {lesson.currentIndex}</ThemedText>
        <ThemedText>CURRENT STEP INDEX: {lesson.currentStepIndex}</ThemedText>
        <Button onPress={lesson.completeCurrentActivity}>Finish Activity</Button>
        <Button onPress={() => lesson.completeCurrentStep()}>Finish Step</Button>
        <Button onPress={lesson.goNext}>Go Next</Button>
        <Button onPress={() => lesson.goToActivityWithIndex(lesson.currentIndex - 1)}>
          Go Back
        </Button>
      </View>
    </PlayerContexts>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden' } });

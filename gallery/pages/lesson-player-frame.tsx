import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LessonPlayerProvider } from '@talkvane/lesson-player';
// Imported by path, because `@talkvane/lesson-player` doesn't export these components.
import { Button } from '../../packages/lesson-player/pieces/Button';
import {
  LessonAccentBanner,
  LessonInstructions,
  LessonPlayerFrame,
} from '../../packages/lesson-player/frame';
import { ActivityProvider, LessonSettingsProvider } from '../../packages/lesson-player/state';

export const group = 'Lesson player';
export const title = 'Page of an activity';

const queryClient = new QueryClient();
const answers = ['Good morning!', 'Good night!'];

/**
 * A sample question. Selecting an answer shows the Check button. Checking the right answer shows Continue.
 */
const Question = () => {
  const [answer, setAnswer] = useState<string>();
  const [isSolved, setSolved] = useState(false);
  return (
    <LessonPlayerFrame
      showCheckButton={!!answer}
      onCheckButtonPress={() => setSolved(answer === answers[0])}
      showContinueButton={isSolved}
    >
      <LessonAccentBanner>
        <LessonInstructions>What do you say at eight in the morning?</LessonInstructions>
      </LessonAccentBanner>
      <View style={styles.answers}>
        {answers.map((text) => (
          <Button
            key={text}
            backgroundColor={text === answer ? undefined : '#8A94A6'}
            onPress={() => setAnswer(text)}
          >
            {text}
          </Button>
        ))}
      </View>
    </LessonPlayerFrame>
  );
};

export const Page = () => (
  <QueryClientProvider client={queryClient}>
    <LessonPlayerProvider config={{}}>
      <ActivityProvider slides={[{}]} lessonInfo={{ id: 501 }}>
        <LessonSettingsProvider>
          <View style={styles.page}>
            <Question />
          </View>
        </LessonSettingsProvider>
      </ActivityProvider>
    </LessonPlayerProvider>
  </QueryClientProvider>
);

const styles = StyleSheet.create({
  page: { height: 480, borderWidth: 1, borderColor: '#DCDCDC' },
  answers: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 12,
    padding: 32,
  },
});

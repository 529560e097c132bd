import { StyleSheet, View } from 'react-native';
import { ContinueButton, Instruction, LessonPlayerProvider } from '@talkvane/lesson-player';
// Imported by path, because `@talkvane/lesson-player` doesn't export these components.
import { Button } from '../../packages/lesson-player/pieces/Button';
import { ThemedText } from '../../packages/lesson-player/pieces/Texts';

export const group = 'Lesson player';
export const title = 'Texts and buttons';

const html = `<p>A text with <em>emphasis</em>, <strong>weight</strong> and a list:</p>
<ul><li>apples</li><li>pears</li></ul><script>window.wasRun = true</script>`;

export const Page = () => (
  <LessonPlayerProvider config={{}}>
    <View style={styles.page}>
      <Instruction text="Listen to the conversation." />
      <ThemedText isMarkdown isHtml>
        {html}
      </ThemedText>
      <ThemedText isMarkdown>
        {'An ++underlined++ word, "typographic" quotes and *emphasis*.'}
      </ThemedText>
      <View style={styles.row}>
        <Button>Check</Button>
        <Button disabled>Not yet</Button>
        <Button loading>Sending</Button>
        <Button iconLeft="home">More lessons</Button>
        <Button iconRight="arrow-right">Next lesson</Button>
      </View>
      <ContinueButton
        feedbackTitle="Well done!"
        feedback="We say “a coffee” when we order one cup."
        onPress={() => {}}
      />
      <ContinueButton isCorrect={false} action="Try again" onPress={() => {}} />
    </View>
  </LessonPlayerProvider>
);

const styles = StyleSheet.create({
  page: { gap: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
});

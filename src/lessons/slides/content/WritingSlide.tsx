import { StyleSheet } from 'react-native';
import { ThemedContainer, ThemedText, Typography } from '../../../ui';
import { FullscreenConfeti } from '../../../ui/activity';
import type { SlideProps } from '../lesson';
import { useShownSlide } from './useShownSlide';

/** Ends the test of a unit. */
export const WritingSlide = (props: SlideProps) => {
  useShownSlide(props);
  return (
    <ThemedContainer style={styles.page}>
      <ThemedText style={styles.emoji}>🎉</ThemedText>
      <ThemedText style={styles.title}>Good job!</ThemedText>
      <ThemedText type="primary" style={[Typography.subtitle, Typography.centered]}>
        You passed this Unit!
      </ThemedText>
      <ThemedText style={[Typography.paragraph, Typography.centered]}>
        Keep up the good work and continue on to the next one!
      </ThemedText>
      <FullscreenConfeti />
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', padding: 20 },
  emoji: { fontSize: 50 },
  title: { ...Typography.title, ...Typography.bold, fontSize: 32 },
});

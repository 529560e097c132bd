import { StyleSheet } from 'react-native';
import { BodyText, ThemedContainer } from '../../../ui';
import type { SlideProps } from '../lesson';
import { useShownSlide } from './useShownSlide';

/** Lets the student go on past a kind of slide that this version of the app doesn't know. */
export const NotFoundSlide = (props: SlideProps) => {
  useShownSlide(props);
  return (
    <ThemedContainer style={styles.page}>
      <BodyText centred>It looks like the activity is not yet implemented.</BodyText>
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: 20,
    backgroundColor: 'transparent',
  },
});

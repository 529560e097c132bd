import { Cheer } from '@talkvane/lesson-player';
import { primaryFontFamily } from '@talkvane/themes';
import { StyleSheet, View } from 'react-native';
import { BodyText, Colors, ThemedContainer } from '../../../ui';
import { ConfetiIcon, FullscreenConfeti } from '../../../ui/activity';
import type { SlideProps } from '../lesson';
import { useShownSlide } from './useShownSlide';

/** Ends the test of a unit. */
export const WritingSlide = (props: SlideProps) => {
  useShownSlide(props);
  return (
    <ThemedContainer style={styles.page}>
      <ConfetiIcon />
      <BodyText size="display" color={Colors.onBackground} style={styles.title}>
        Good job!
      </BodyText>
      <BodyText size="subtitle" color={Colors.primary} centred style={styles.subtitle}>
        You passed this Unit!
      </BodyText>
      <BodyText color={Colors.onBackground} centred>
        Keep up the good work and continue on to the next one!
      </BodyText>
      <View style={styles.cheer}>
        <Cheer />
      </View>
      <FullscreenConfeti />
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
  cheer: { position: 'absolute', left: 0, right: 0, bottom: 25, height: 170 },
  title: { marginVertical: 15 },
  subtitle: { ...primaryFontFamily.regular, marginVertical: 10 },
});

import { Cheer } from '@talkvane/lesson-player';
import { primaryFontFamily } from '@talkvane/themes';
import { StyleSheet, View } from 'react-native';
import { BodyText, Colors } from '../../../ui';
import { ConfetiIcon, FullscreenConfeti } from '../../../ui/activity';
import type { SlideProps } from '../lesson';
import { ShortPage } from '../SlidePage';
import { useShownSlide } from './useShownSlide';

/** Ends the test of a unit. */
export const WritingSlide = (props: SlideProps) => {
  useShownSlide(props);
  return (
    <ShortPage>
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
    </ShortPage>
  );
};

const styles = StyleSheet.create({
  cheer: { position: 'absolute', left: 0, right: 0, bottom: 25, height: 170 },
  title: { marginVertical: 15 },
  subtitle: { ...primaryFontFamily.regular, marginVertical: 10 },
});

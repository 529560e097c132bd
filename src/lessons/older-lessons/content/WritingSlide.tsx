import { Cheer } from '@talkvane/lesson-player';
import { primaryFontFamily } from '@talkvane/themes';
import { StyleSheet, View } from 'react-native';
import { BodyText, Colors } from '../../../ui';
import { ConfetiIcon, FullscreenConfeti } from '../../../ui/activity';
import type { SlideProps } from '../lesson';
import { ShortPage } from '../SlidePage';
import { useCompleteWhenShown } from './useCompleteWhenShown';

/** The last slide of a unit's assessment. */
export const WritingSlide = (props: SlideProps) => {
  useCompleteWhenShown(props);
  return (
    <ShortPage>
      <View style={styles.room} />
      <ConfetiIcon />
      <BodyText size="display" color={Colors.onBackground} style={styles.title}>
        Good job!
      </BodyText>
      <BodyText size="subtitle" color={Colors.primary} centered style={styles.subtitle}>
        You passed this Unit!
      </BodyText>
      <BodyText color={Colors.onBackground} centered>
        Keep up the good work and continue on to the next one!
      </BodyText>
      <View style={[styles.room, styles.cheer]}>
        <Cheer />
      </View>
      <FullscreenConfeti />
    </ShortPage>
  );
};

const styles = StyleSheet.create({
  /** The areas above and below the texts. Both get the same height, which centers the texts. */
  room: { flexGrow: 1, flexBasis: 0, alignSelf: 'stretch' },
  cheer: { bottom: 10, marginHorizontal: -20, justifyContent: 'flex-end' },
  title: { marginVertical: 15 },
  subtitle: { ...primaryFontFamily.regular, marginVertical: 10 },
});

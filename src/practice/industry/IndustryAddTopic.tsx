import { hoverEffects } from '@talkvane/themes';
import { Pressable, StyleSheet } from 'react-native';
import { BodyText, Colors } from '../../ui';
import { IndustryCircleButton } from './IndustryCircleButton';

type Props = { title: string; onPress: () => void };

/** A row that adds an industry. The whole row is the button. */
export const IndustryAddTopic = ({ title, onPress }: Props) => (
  <Pressable {...hoverEffects.row} accessibilityRole="button" onPress={onPress} style={styles.row}>
    <IndustryCircleButton icon="plus" />
    <BodyText size="section" color={Colors.primary} style={styles.title}>
      {title}
    </BodyText>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  title: { flexShrink: 1 },
});

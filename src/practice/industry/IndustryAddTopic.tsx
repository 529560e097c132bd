import { mouse } from '@talkvane/themes';
import { Pressable, StyleSheet, View } from 'react-native';
import { BodyText, Colors, FontAwesomeProSolid, useColors } from '../../ui';

type Props = { title: string; onPress: () => void };

/** Adds a field of work; the whole row is the button. */
export const IndustryAddTopic = ({ title, onPress }: Props) => {
  const { primary, primaryMedium } = useColors();
  return (
    <Pressable {...mouse.row} accessibilityRole="button" onPress={onPress} style={styles.row}>
      <View style={[styles.disc, { backgroundColor: primaryMedium }]}>
        <FontAwesomeProSolid aria-hidden name="plus" size={18} color={primary} />
      </View>
      <BodyText size="section" color={Colors.primary} style={styles.title}>
        {title}
      </BodyText>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  disc: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
  },
  title: { flexShrink: 1 },
});

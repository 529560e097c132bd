import { StyleSheet, View } from 'react-native';
import { Card, CheckIcon, VTText } from '@talkvane/components';
import { space, useStyledTheme } from '@talkvane/themes';

type Props = { selected: boolean; title: string; description: string; onPress: () => void };

export const LFASelectionCard = ({ selected, title, description, onPress }: Props) => {
  const { color } = useStyledTheme();
  const look = selected
    ? { backgroundColor: color.primary, borderColor: color.primary }
    : { backgroundColor: color.white, borderColor: color.dark3 };
  return (
    <Card selected={selected} onPress={onPress} style={styles.card}>
      {/* The card is the radio button; this mark only shows it. */}
      <View aria-hidden style={[styles.mark, look]}>
        {selected && <CheckIcon width={8} />}
      </View>
      <View style={styles.texts}>
        <VTText fontType="bold" fontSize={16}>
          {title}
        </VTText>
        <VTText fontSize={16}>{description}</VTText>
      </View>
    </Card>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: space.l,
    gap: space.m,
    borderBottomWidth: 3,
    shadowOpacity: 0,
    backgroundColor: 'white',
  },
  mark: {
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1 },
});

import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useStyledTheme } from '@talkvane/themes';
import { InterText } from '../../pieces/InterText';
import { Icon } from '../../icons/Icon';

type Neighbour = { text: string; onPress: () => void };

type PageButtonProps = Neighbour & { direction: 'left' | 'right'; color: string };

const PageButton = ({ text, onPress, direction, color }: PageButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={onPress}
    style={[styles.button, direction === 'right' && styles.mirrored]}
  >
    <Icon name={`chevron-${direction}`} size={12} color={color} style={styles.chevron} />
    <InterText fontType="medium" color={color}>
      {text}
    </InterText>
  </TouchableOpacity>
);

type PaginationButtonsProps = { prev?: Neighbour; next?: Neighbour; color?: string };

export const PaginationButtons = ({ prev, next, color }: PaginationButtonsProps) => {
  const theme = useStyledTheme();
  const ink = color ?? theme.color.primary;
  if (!prev && !next) return null;
  return (
    <View style={styles.row}>
      <View style={[styles.half, styles.toTheMiddle]}>
        {prev && <PageButton {...prev} direction="left" color={ink} />}
      </View>
      <View style={styles.half}>
        {next && <PageButton {...next} direction="right" color={ink} />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1, flexDirection: 'row' },
  toTheMiddle: { justifyContent: 'flex-end' },
  button: { flexDirection: 'row', alignItems: 'center', padding: 15 },
  mirrored: { flexDirection: 'row-reverse' },
  chevron: { marginHorizontal: 4 },
});

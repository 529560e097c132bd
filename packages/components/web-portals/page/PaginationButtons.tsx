import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useStyledTheme } from '@talkvane/themes';
import { InterText } from '../../pieces/InterText';
import { Icon } from '../../icons/Icon';

type PageLink = { text: string; onPress: () => void };

type PageButtonProps = PageLink & { direction: 'left' | 'right'; color: string };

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

type PaginationButtonsProps = { prev?: PageLink; next?: PageLink; color?: string };

export const PaginationButtons = ({ prev, next, color }: PaginationButtonsProps) => {
  const theme = useStyledTheme();
  const textColor = color ?? theme.color.primary;
  if (!prev && !next) return null;
  return (
    <View style={styles.row}>
      <View style={[styles.half, styles.alignedRight]}>
        {prev && <PageButton {...prev} direction="left" color={textColor} />}
      </View>
      <View style={styles.half}>
        {next && <PageButton {...next} direction="right" color={textColor} />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1, flexDirection: 'row' },
  alignedRight: { justifyContent: 'flex-end' },
  button: { flexDirection: 'row', alignItems: 'center', padding: 15 },
  mirrored: { flexDirection: 'row-reverse' },
  chevron: { marginHorizontal: 4 },
});

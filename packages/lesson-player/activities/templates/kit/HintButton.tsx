import { StyleSheet, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';
import { TapGuard } from '@talkvane/components';
import { LinearGradient } from '@talkvane/platform';
import { rgba } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { Icon, ThemedText2 } from '../../../pieces';
import { useColors, type ColorName } from '../../../provider';

export type HintType = 'hint' | 'answer';

const icons: Record<HintType, string> = { hint: 'magic', answer: 'hand-sparkles' };
const touchArea = { top: 8, bottom: 8, left: 12, right: 12 };

/** A button that reveals a part of the answer. Its second press reveals more. */
export const HintButton = ({
  onPress,
  containerStyle,
  colorType = 'onPrimary',
  type = 'hint',
}: {
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  colorType?: ColorName;
  type?: HintType;
}) => {
  const { t } = useTranslation();
  const colors = useColors();
  const tint = colors[colorType] ?? colors.onPrimary;
  const faint = rgba(tint, 0.4);
  const clear = rgba(tint, 0);
  const line = (isLeft: boolean) => (
    <LinearGradient
      colors={isLeft ? [clear, faint] : [faint, clear]}
      isHorizontal
      style={styles.line}
    />
  );
  return (
    // The new `key` restarts `TapGuard` for the second hint. Otherwise, a double tap would reveal both hints.
    <TapGuard key={type} style={[styles.row, containerStyle]}>
      {line(true)}
      <TouchableOpacity
        accessibilityRole="button"
        hitSlop={touchArea}
        onPress={onPress}
        style={[styles.button, { borderColor: tint }]}
      >
        <Icon name={icons[type]} type="solid" size={16} color={tint} />
        <ThemedText2 type={colorType}>{t(`button.${type}`)}</ThemedText2>
      </TouchableOpacity>
      {line(false)}
    </TapGuard>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  line: { flex: 1, height: 1 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 20,
  },
});

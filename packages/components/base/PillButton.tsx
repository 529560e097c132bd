import { Pressable, StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';
import { corner, space, textStyles, useToolkitTheme } from '@talkvane/themes';
import { useOnce } from '@talkvane/utils';
import type { GlyphName } from '../icons/glyphs';
import { Icon } from '../icons/Icon';
import { ButtonSpinner } from './ButtonSpinner';

export type PillButtonProps = {
  title: string;
  kind?: 'main' | 'outlined' | 'text';
  /** Orange: the one next step of a screen. */
  nextStep?: boolean;
  /** While its promise is open, the button is busy and takes no further press. */
  onPress: () => void | Promise<unknown>;
  icon?: GlyphName;
  disabled?: boolean;
  loading?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export const PillButton = ({
  title,
  kind = 'main',
  nextStep = false,
  onPress,
  icon,
  disabled = false,
  loading = false,
  accessibilityLabel,
  style,
  testID,
}: PillButtonProps) => {
  const { colors } = useToolkitTheme();
  const [press, isRunning] = useOnce<[], unknown>(onPress);
  const isBusy = loading || isRunning;

  const own = nextStep ? colors.accent : colors.primary;
  const filled = nextStep ? colors.white : colors.onSurface;
  const writing = disabled ? colors.disabled : kind === 'main' ? filled : own;
  const ground = kind !== 'main' ? 'transparent' : disabled ? colors.disabledGrayedOut : own;
  const edge = kind !== 'outlined' ? 'transparent' : disabled ? colors.border : own;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-busy={isBusy}
      disabled={disabled || isBusy}
      onPress={() => void press()}
      style={({ pressed }) => [
        styles.pill,
        { backgroundColor: ground, borderColor: edge },
        pressed && styles.pressed,
        style,
      ]}
      testID={testID}
    >
      {isBusy && <ButtonSpinner color={writing} />}
      {!!icon && !isBusy && <Icon name={icon} size={18} color={writing} />}
      <Text style={[textStyles.row, styles.title, { color: writing }]}>{title}</Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  pill: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    paddingVertical: 9,
    paddingHorizontal: space.l,
    borderWidth: 2,
    borderRadius: corner.pill,
  },
  pressed: { opacity: 0.8 },
  title: { flexShrink: 1, textAlign: 'center' },
});

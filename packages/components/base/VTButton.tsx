import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  Text,
  View,
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { secondaryFontFamily } from '@talkvane/themes';
import { useOnce } from '@talkvane/utils';
import { ToolkitIcon } from '../icons/ToolkitIcon';
import { useTypeModeColors, type TypeModeColorsInput } from './button-colors';
import { ButtonSpinner } from './ButtonSpinner';
import { TestId } from './test-ids';

const labelSizes = { small: 12, regular: 14, large: 16, huge: 20 };

type Sign = { color: string; size: number };

export type VTButtonProps = Omit<PressableProps, 'children' | 'disabled' | 'onPress' | 'style'> &
  TypeModeColorsInput & {
    /** The label. */
    children?: ReactNode;
    /** What a button shows that is more than a label. */
    content?: ReactNode;
    size?: keyof typeof labelSizes;
    uppercase?: boolean;
    icon?: string | ((sign: Sign) => ReactNode);
    IconRight?: ReactNode;
    loading?: boolean;
    onPress?: (event: GestureResponderEvent) => unknown;
    style?: StyleProp<ViewStyle>;
    contentStyle?: StyleProp<ViewStyle>;
    labelStyle?: StyleProp<TextStyle>;
  };

const drawIcon = (icon: VTButtonProps['icon'], sign: Sign) => {
  if (typeof icon === 'function') return icon(sign);
  return !!icon && <ToolkitIcon {...sign} name={icon} />;
};

/**
 * The button that all others are. While it is `loading`, or the promise of its action is open, it is
 * busy: it turns a spinner, keeps its colours and takes no further press.
 */
export const VTButton = ({
  children,
  content,
  mode = 'contained',
  type = 'primary',
  size = 'regular',
  ghost = false,
  color,
  uppercase = false,
  icon,
  IconRight,
  loading = false,
  disabled = false,
  testID = TestId.VT_BUTTON,
  style,
  labelStyle,
  contentStyle,
  onPress,
  ...rest
}: VTButtonProps) => {
  const [press, isRunning] = useOnce((event: GestureResponderEvent) => onPress?.(event));
  const isBusy = loading || isRunning;
  const look = useTypeModeColors({ mode, type, ghost, color, disabled: disabled && !isBusy });
  const fontSize = labelSizes[size];
  const label = StyleSheet.flatten<TextStyle>([
    // White reads on orange only in bold.
    secondaryFontFamily[type === 'accent' && mode === 'contained' ? 'bold' : 'medium'],
    { color: look.labelColor, fontSize, lineHeight: fontSize + 6 },
    styles.label,
    uppercase && styles.capitals,
    labelStyle,
  ]);
  const sign = { color: `${label.color as string}`, size: label.fontSize ?? fontSize };

  return (
    <Pressable
      accessibilityRole="button"
      testID={testID}
      aria-busy={isBusy}
      // Who pressed it stays there while it runs: a disabled button would lose the keyboard.
      disabled={disabled || loading}
      {...rest}
      onPress={(event) => void press(event)}
      style={({ pressed }) => [
        styles.pill,
        (ghost || mode === 'outlined') && styles.framed,
        { backgroundColor: look.backgroundColor, borderColor: look.borderColor },
        style,
        pressed && styles.pressed,
      ]}
    >
      <View
        style={[
          styles.row,
          { paddingHorizontal: fontSize },
          // A button that grew while it is busy would push its neighbours away.
          isBusy && !icon && { gap: 4, paddingHorizontal: (fontSize - 4) / 2 },
          contentStyle,
        ]}
      >
        {isBusy ? <ButtonSpinner {...sign} /> : drawIcon(icon, sign)}
        {content ?? <Text style={label}>{children}</Text>}
        {IconRight}
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  pill: { minWidth: 64, justifyContent: 'center', borderRadius: 100 },
  framed: { borderWidth: 1 },
  pressed: { opacity: 0.8 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  label: { flexShrink: 1, marginVertical: 8, textAlign: 'center' },
  capitals: { textTransform: 'uppercase' },
});

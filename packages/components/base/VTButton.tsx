import type { ReactNode } from 'react';
import { StyleSheet, type GestureResponderEvent } from 'react-native';
import type { ButtonProps } from 'react-native-paper';
import { secondaryFontFamily } from '@talkvane/themes';
import { useOnce } from '@talkvane/utils';
import { useTypeModeColors, type TypeModeColorsInput } from './button-colors';
import { ButtonSpinner } from './ButtonSpinner';
import { TestId } from './test-ids';
import { wrappingLabel } from './wrapping-label';
import { WrappingButton } from './WrappingButton';

const labelSizes = { small: 12, regular: 14, large: 16, huge: 20 };

export type VTButtonProps = Omit<ButtonProps, 'mode' | 'buttonColor' | 'textColor' | 'onPress'> &
  TypeModeColorsInput & {
    size?: keyof typeof labelSizes;
    IconRight?: ReactNode;
    onPress?: (event: GestureResponderEvent) => unknown;
  };

/** The kit's base button. It is deaf to further presses while the promise of its action runs. */
export const VTButton = ({
  children,
  mode = 'contained',
  type = 'primary',
  size = 'regular',
  ghost = false,
  color,
  uppercase = false,
  icon,
  IconRight,
  loading,
  disabled,
  testID = TestId.VT_BUTTON,
  style,
  labelStyle,
  contentStyle,
  onPress,
  ...rest
}: VTButtonProps) => {
  const colors = useTypeModeColors({ mode, type, ghost, color, disabled });
  const [press] = useOnce((event: GestureResponderEvent) => onPress?.(event));
  const fontSize = labelSizes[size];
  return (
    <WrappingButton
      testID={testID}
      disabled={disabled}
      uppercase={uppercase}
      // The toolkit lifts its contained buttons off the page; ours lie flat.
      mode={mode === 'outlined' ? mode : 'text'}
      // The toolkit's own spinner has no name for screen readers.
      icon={loading ? ButtonSpinner : icon}
      aria-busy={loading}
      textColor={colors.labelColor}
      labelStyle={[
        secondaryFontFamily.medium,
        {
          color: colors.labelColor,
          marginVertical: 8,
          marginHorizontal: fontSize,
          fontSize,
          lineHeight: fontSize + 6,
          letterSpacing: 0,
        },
        wrappingLabel,
        labelStyle,
      ]}
      contentStyle={[!!icon && !loading && { marginLeft: fontSize - 12 }, contentStyle]}
      style={[
        styles.pill,
        (ghost || mode === 'outlined') && styles.framed,
        { backgroundColor: colors.backgroundColor, borderColor: colors.borderColor },
        style,
      ]}
      {...rest}
      onPress={onPress && press}
    >
      {children}
      {IconRight}
    </WrappingButton>
  );
};

const styles = StyleSheet.create({
  // Without an elevation of its own the toolkit puts a shadow under a disabled button.
  pill: { borderRadius: 100, elevation: 0 },
  framed: { borderWidth: 1 },
});

import { secondaryFontFamily, textOfSize } from '@talkvane/themes';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { useColors } from './look/palette';
import { ThemedText } from './look/ThemedText';
import { PureButton, type PureButtonProps } from './PureButton';

type ButtonProps = PureButtonProps & { size?: number; textStyle?: StyleProp<TextStyle> };

export function Button({ children, size, textStyle, ...rest }: ButtonProps) {
  const colors = useColors();
  return (
    <PureButton {...rest}>
      <ThemedText
        type="onPrimary"
        style={[
          styles.label,
          textOfSize(size || 20),
          textStyle,
          rest.outline && { color: rest.color || colors.primary },
          rest.disabled && { color: colors.onBackgroundAltSecondary },
        ]}
      >
        {children}
      </ThemedText>
    </PureButton>
  );
}

const styles = StyleSheet.create({
  label: { ...secondaryFontFamily.bold, flexShrink: 1, textAlign: 'center' },
});

export default Button;

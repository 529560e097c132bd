import type { StyleProp, TextStyle } from 'react-native';
import { useColors } from './look/palette';
import { PureButton, type PureButtonProps } from './PureButton';
import { Typography } from './look/styles';
import { ThemedText } from './look/ThemedText';

type ButtonProps = PureButtonProps & { size?: number; textStyle?: StyleProp<TextStyle> };

export function Button({
  children,
  color,
  size,
  textStyle,
  outline = false,
  ...rest
}: ButtonProps) {
  const colors = useColors();
  return (
    <PureButton color={color} outline={outline} {...rest}>
      <ThemedText
        type="onPrimary"
        style={[
          Typography.bold,
          Typography.centered,
          { fontSize: size || 20 },
          textStyle,
          outline && { color: color || colors.primary },
        ]}
      >
        {children}
      </ThemedText>
    </PureButton>
  );
}

export default Button;

import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { VTButton } from '@talkvane/components';
import { useColors, useFont } from '../provider';
import { Icon } from './Icon';
import { mediaQueryValues } from './sizes';
import { roundedButton } from './styles';

export type ButtonProps = {
  children?: ReactNode;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** The look of the label and both icons. */
  textStyle?: StyleProp<TextStyle>;
  backgroundColor?: string;
  disabled?: boolean;
  loading?: boolean;
  iconLeft?: string;
  iconRight?: string;
};

/** The kit's button in the player's colours and letters. */
export const Button = ({
  children,
  onPress,
  containerStyle,
  textStyle,
  backgroundColor,
  iconLeft,
  iconRight,
  ...rest
}: ButtonProps) => {
  const colors = useColors();
  const { primary } = useFont();
  const size = mediaQueryValues().small;
  const writing = [!rest.disabled && { color: colors.onPrimary }, textStyle];
  return (
    <VTButton
      {...rest}
      color={rest.disabled ? colors.darkGray : (backgroundColor ?? colors.primary)}
      icon={iconLeft ? (sign) => <Icon {...sign} name={iconLeft} type="solid" /> : undefined}
      IconRight={!!iconRight && <Icon name={iconRight} type="solid" size={size} style={writing} />}
      // What the press carries is no concern of those who act on it.
      onPress={() => onPress?.()}
      style={[roundedButton, { paddingHorizontal: 8 }, containerStyle]}
      labelStyle={[primary.bold, { fontSize: size, lineHeight: size + 2 }, ...writing]}
    >
      {children}
    </VTButton>
  );
};

import type { ReactNode } from 'react';
import {
  StyleSheet,
  TouchableOpacity,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { ButtonSpinner, Icon, useLanguageProps } from '@talkvane/components';
import { useColors, useFont } from '../provider';
import { mediaQueryValues } from './sizes';
import { roundedButton } from './styles';
import { ThemedText } from './Texts';

export type ButtonProps = {
  children?: ReactNode;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** The style of the label and both icons. */
  textStyle?: StyleProp<TextStyle>;
  activeOpacity?: number;
  backgroundColor?: string;
  disabled?: boolean;
  loading?: boolean;
  iconLeft?: string;
  iconRight?: string;
};

export const Button = ({
  children,
  onPress,
  containerStyle,
  textStyle,
  activeOpacity = 0.6,
  backgroundColor,
  disabled = false,
  loading = false,
  iconLeft,
  iconRight,
}: ButtonProps) => {
  const colors = useColors();
  const { primary } = useFont();
  const languageProps = useLanguageProps(children);
  // White text isn't readable on a disabled button.
  const color = disabled ? colors.gray : colors.onPrimary;
  const icon = (name: string, margin: TextStyle) => (
    <Icon
      name={name}
      type="solid"
      size={mediaQueryValues().small}
      color={color}
      style={[margin, textStyle]}
    />
  );
  const labels = Array.isArray(children) ? children : [children];

  return (
    <TouchableOpacity
      {...languageProps}
      accessibilityRole="button"
      aria-busy={loading}
      activeOpacity={activeOpacity}
      disabled={disabled || loading}
      // The press event isn't passed on, because some handlers would take it for their own optional parameter.
      onPress={() => onPress?.()}
    >
      <View
        style={[
          styles.body,
          roundedButton,
          { backgroundColor: disabled ? colors.darkGray : (backgroundColor ?? colors.primary) },
          containerStyle,
        ]}
      >
        {loading && (
          <ButtonSpinner
            color={color}
            size={StyleSheet.flatten(textStyle)?.fontSize ?? 'small'}
            style={styles.spinner}
          />
        )}
        {!!iconLeft && icon(iconLeft, styles.iconLeft)}
        {labels.map((label, index) => (
          <ThemedText key={index} style={[{ color }, primary.bold, styles.label, textStyle]}>
            {label}
          </ThemedText>
        ))}
        {!!iconRight && icon(iconRight, styles.iconRight)}
      </View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 24,
  },
  spinner: { marginRight: 20 },
  label: { flexShrink: 1, textAlign: 'center' },
  iconLeft: { marginHorizontal: 12 },
  iconRight: { marginLeft: 12 },
});

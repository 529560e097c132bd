import type { RefAttributes } from 'react';
import { StyleSheet, TextInput, type TextInputProps, type TextStyle } from 'react-native';
import { isWebPlatform, primaryFontFamily, useStyledTheme } from '@talkvane/themes';

// Phones let a field grow by themselves; a browser wants to be told.
const growing = isWebPlatform && ({ fieldSizing: 'content' } as TextStyle);

/** A text field of several lines that grows with what is written. */
export const Textarea = ({
  style,
  placeholder,
  ...rest
}: TextInputProps & RefAttributes<TextInput>) => {
  const { color } = useStyledTheme();
  return (
    <TextInput
      multiline
      textAlignVertical="top"
      accessibilityLabel={placeholder}
      placeholder={placeholder}
      placeholderTextColor={color.dark3}
      style={[styles.area, growing, primaryFontFamily.regular, { color: color.dark1 }, style]}
      {...rest}
    />
  );
};

const styles = StyleSheet.create({
  area: { padding: 12, fontSize: 14, lineHeight: 20 },
});

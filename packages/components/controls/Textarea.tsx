import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { primaryFontFamily, useStyledTheme } from '@talkvane/themes';

/** A text field of several lines that grows with what is written. */
export const Textarea = ({ style, placeholder, ...rest }: TextInputProps) => {
  const { color } = useStyledTheme();
  return (
    <TextInput
      multiline
      textAlignVertical="top"
      accessibilityLabel={placeholder}
      placeholder={placeholder}
      placeholderTextColor={color.dark3}
      style={[styles.area, primaryFontFamily.regular, { color: color.dark1 }, style]}
      {...rest}
    />
  );
};

const styles = StyleSheet.create({
  area: { padding: 12, fontSize: 14, lineHeight: 20 },
});

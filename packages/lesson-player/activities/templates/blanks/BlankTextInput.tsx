import { useState } from 'react';
import { StyleSheet, TextInput, View, type TextInputProps } from 'react-native';
import { isWebPlatform } from '@talkvane/themes';
import { noOutline, ThemedText2 } from '../../../atoms';
import { useColors, useFont } from '../../../provider';

const NARROWEST = 55;
const WIDEST = 200;
const FONT_SIZE = 16;

const widthOf = (letters: number) =>
  Math.min(WIDEST, Math.max(NARROWEST, 0.9 * FONT_SIZE * letters));

/** A blank that the student types into. */
export const BlankTextInput = ({
  hasErrors = false,
  isComplete = false,
  letters = 0,
  value = '',
  ...props
}: TextInputProps & {
  hasErrors?: boolean;
  isComplete?: boolean;
  /** As many have room from the start, so that the text around stays in place while they come. */
  letters?: number;
}) => {
  const colors = useColors();
  const { primary } = useFont();
  const [isFocused, setFocused] = useState(false);

  if (isComplete) {
    return (
      <ThemedText2 type="primary" fontWeightStyle="bold" fontSize={22}>
        {value}
      </ThemedText2>
    );
  }
  const tint = hasErrors ? colors.error : isFocused ? colors.primary : colors.gray;
  return (
    <View style={[styles.room, { minWidth: widthOf(letters) }]}>
      <View style={[styles.line, { backgroundColor: tint }]} />
      <TextInput
        autoCapitalize="none"
        autoCorrect={false}
        spellCheck={false}
        autoComplete="off"
        value={value}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[
          styles.field,
          primary.bold,
          noOutline,
          { color: tint, borderBottomColor: tint },
          { width: widthOf(isWebPlatform ? value.length : letters) },
        ]}
        {...props}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  field: {
    minWidth: NARROWEST,
    maxWidth: WIDEST,
    minHeight: 23,
    padding: 0,
    borderWidth: 0,
    borderBottomWidth: 2,
    fontSize: FONT_SIZE,
    textAlign: 'center',
  },
  room: { marginLeft: 5, alignItems: 'center' },
  /** The field's own line is as wide as what it holds; this one is as wide as the place. */
  line: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 2, zIndex: -1 },
});

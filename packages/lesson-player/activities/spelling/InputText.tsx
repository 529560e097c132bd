import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { dashedBorderBox, mediaQueryValues, noOutline, roundedBox } from '../../pieces';
import { useColors, useFont } from '../../provider';

/** The text field for an answer. Autocorrection is off, because it would correct the student's spelling. */
export const InputText = ({
  value = '',
  feedback = false,
  ...props
}: TextInputProps & {
  /** Whether the last answer was wrong. */
  feedback?: boolean;
}) => {
  const colors = useColors();
  const { primary } = useFont();
  return (
    <TextInput
      autoComplete="off"
      autoCapitalize="none"
      autoCorrect={false}
      spellCheck={false}
      {...props}
      value={value}
      style={[
        roundedBox,
        dashedBorderBox,
        noOutline,
        styles.field,
        primary.regular,
        {
          borderColor: feedback ? colors.error : colors.onPrimary,
          backgroundColor: colors.primaryOpacity,
          color: colors.onPrimary,
          fontSize: mediaQueryValues().small,
        },
      ]}
    />
  );
};

const styles = StyleSheet.create({
  field: { minHeight: 48, paddingHorizontal: 15, paddingVertical: 8, textAlign: 'center' },
});

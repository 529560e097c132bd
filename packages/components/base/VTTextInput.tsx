import { memo } from 'react';
import { TextInput, type TextInputProps } from 'react-native-paper';
import { hasKeyboard, isWebPlatform, useStyledTheme } from '@talkvane/themes';
import { FieldLabel } from './FieldLabel';
import { TestId } from './test-ids';

export type VTTextInputProps = Omit<TextInputProps, 'onChangeText' | 'autoComplete'> & {
  onChangeText: (text: string, name?: string) => void;
  name?: string;
  secure?: boolean;
  /** All `autoComplete` values of React Native, and "name-family", which only Android knows. */
  autoComplete?: TextInputProps['autoComplete'] | 'name-family';
};

/** Maps `autoComplete` values that only phones know to the browsers' names for them. */
const browserNames: Record<string, TextInputProps['autoComplete']> = {
  password: 'current-password',
  'password-new': 'new-password',
  'name-family': 'family-name',
  'name-given': 'given-name',
};

/** The standard text field. Passes `name` to `onChangeText`, so that one handler can serve a whole form. */
export const VTTextInput = ({
  onChangeText,
  name,
  secure,
  autoComplete = 'off',
  testID = TestId.TEXT_INPUT,
  label,
  style,
  ...rest
}: VTTextInputProps) => {
  const { color } = useStyledTheme();
  const isEmail = rest.keyboardType === 'email-address';
  const isExact = isEmail || secure || rest.secureTextEntry;
  return (
    <TextInput
      mode="outlined"
      accessibilityLabel={typeof label === 'string' ? label : rest.placeholder}
      // Submitting hides a phone's on-screen keyboard. With a physical keyboard, the field keeps the focus.
      blurOnSubmit={hasKeyboard ? false : undefined}
      autoComplete={(isWebPlatform && browserNames[autoComplete]) || autoComplete}
      label={typeof label === 'string' ? <FieldLabel>{label}</FieldLabel> : label}
      // Removes the space that keyboards add after a suggested address. Browsers do so themselves.
      onChangeText={(text) => onChangeText(isEmail ? text.trim() : text, name)}
      outlineColor={color.black}
      secureTextEntry={secure}
      // Android's keyboards capitalize the first letter by default, even of a password that nobody sees.
      {...(isExact && { autoCapitalize: 'none', autoCorrect: false })}
      style={[{ backgroundColor: color.white }, style]}
      testID={testID}
      {...rest}
    />
  );
};

export default memo(VTTextInput);

import { memo } from 'react';
import { TextInput, type TextInputProps } from 'react-native-paper';
import { hasKeyboard, isWebPlatform, useStyledTheme } from '@talkvane/themes';
import { FieldLabel } from './FieldLabel';
import { TestId } from './test-ids';

export type VTTextInputProps = Omit<TextInputProps, 'onChangeText' | 'autoComplete'> & {
  onChangeText: (text: string, name?: string) => void;
  name?: string;
  secure?: boolean;
  /** The platform's kinds, and "name-family", which is Android's alone. */
  autoComplete?: TextInputProps['autoComplete'] | 'name-family';
};

/** What browsers call the kinds that only phones know. */
const browserNames: Record<string, TextInputProps['autoComplete']> = {
  password: 'current-password',
  'password-new': 'new-password',
  'name-family': 'family-name',
  'name-given': 'given-name',
};

/** The kit's text field. A form can route all its fields through one handler by their names. */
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
  const isAddress = rest.keyboardType === 'email-address';
  const isExact = isAddress || secure || rest.secureTextEntry;
  return (
    <TextInput
      mode="outlined"
      accessibilityLabel={typeof label === 'string' ? label : rest.placeholder}
      // What puts a phone's keyboard away would take the place from whoever has a real one.
      blurOnSubmit={hasKeyboard ? false : undefined}
      autoComplete={(isWebPlatform && browserNames[autoComplete]) || autoComplete}
      label={typeof label === 'string' ? <FieldLabel>{label}</FieldLabel> : label}
      // Browsers drop the blank that keyboards put behind a suggested address; phones don't.
      onChangeText={(text) => onChangeText(isAddress ? text.trim() : text, name)}
      outlineColor={color.black}
      secureTextEntry={secure}
      // Android's keyboards begin even a password with a capital, which nobody sees.
      {...(isExact && { autoCapitalize: 'none', autoCorrect: false })}
      style={[{ backgroundColor: color.white }, style]}
      testID={testID}
      {...rest}
    />
  );
};

export default memo(VTTextInput);

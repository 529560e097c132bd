import { TextInput } from 'react-native';
import { fieldStyles, MarkedText, type MarkedTextInputProps } from './MarkedText';

/** A text field that marks the mistakes in its text. */
export const MarkedTextInput = ({ pieces, ...props }: MarkedTextInputProps) => (
  <TextInput {...props} multiline autoCorrect={false} style={[fieldStyles.text, fieldStyles.fill]}>
    <MarkedText pieces={pieces} />
  </TextInput>
);

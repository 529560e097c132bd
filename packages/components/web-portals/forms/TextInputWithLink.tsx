import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { TestId } from '../../base/test-ids';
import { VTTextInput, type VTTextInputProps } from '../../base/VTTextInput';
import { LinkText } from '../../controls/LinkText';
import { VTTextInputSecure } from './VTTextInputSecure';

type TextInputWithLinkProps = VTTextInputProps & {
  linkText?: ReactNode;
  onLinkPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A text field, plain or for a password, with a link under it. */
export const TextInputWithLink = ({
  linkText,
  onLinkPress,
  secure,
  containerStyle,
  testID,
  ...field
}: TextInputWithLinkProps) => (
  <View style={containerStyle}>
    {secure ? (
      <VTTextInputSecure {...field} testID={`${testID}-${TestId.TEXT_INPUT_SECURED}`} />
    ) : (
      <VTTextInput {...field} testID={`${testID}-${TestId.TEXT_INPUT}`} />
    )}
    {!!linkText && !!onLinkPress && (
      <LinkText label={linkText} onPress={onLinkPress} testID={`${testID}-${TestId.LINK_TEXT}`} />
    )}
  </View>
);

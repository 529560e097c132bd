import { useState } from 'react';
import { StyleSheet, View, type ColorValue } from 'react-native';
import { VTTextInput } from '../../base/VTTextInput';
import { FormFooter } from './FormFooter';

const MAX_LENGTH = 5000;
const ignore = () => {};

type ContactUsFormProps = {
  labels: Record<
    'nameLabel' | 'emailLabel' | 'messageInputPlaceholder' | 'buttonSubmit' | 'buttonCancel',
    string
  >;
  name: string;
  email: string;
  onSubmit: (message: string) => void;
  onCancel: () => void;
  isLoading?: boolean;
  error?: string;
  buttonTextColorConfirm?: ColorValue;
  buttonTextColorCancel?: ColorValue;
};

/** A contact form for users who are logged in. */
export const ContactUsForm = ({
  labels,
  name,
  email,
  onSubmit,
  onCancel,
  isLoading,
  error,
  buttonTextColorConfirm,
  buttonTextColorCancel,
}: ContactUsFormProps) => {
  const [message, setMessage] = useState('');
  return (
    <View>
      <View style={styles.sender}>
        <VTTextInput
          disabled
          label={labels.nameLabel}
          name="name"
          value={name}
          onChangeText={ignore}
          style={styles.half}
        />
        <VTTextInput
          disabled
          label={labels.emailLabel}
          name="email"
          value={email}
          onChangeText={ignore}
          style={styles.half}
        />
      </View>
      <VTTextInput
        placeholder={labels.messageInputPlaceholder}
        name="message"
        value={message}
        onChangeText={setMessage}
        multiline
        maxLength={MAX_LENGTH}
        textContentType="none"
        style={styles.message}
      />
      <FormFooter
        buttonSubmit={{
          label: labels.buttonSubmit,
          disabled: !message,
          loading: isLoading,
          onPress: () => onSubmit(message),
          labelStyle: !!buttonTextColorConfirm && { color: buttonTextColorConfirm },
        }}
        buttonCancel={{
          label: labels.buttonCancel,
          onPress: onCancel,
          style: !!buttonTextColorCancel && { borderColor: buttonTextColorCancel },
          labelStyle: !!buttonTextColorCancel && { color: buttonTextColorCancel },
        }}
        error={error}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  sender: { flexDirection: 'row', gap: 10, marginBottom: 10 },
  half: { flex: 1 },
  message: { height: 300 },
});

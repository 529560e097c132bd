import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextInput } from 'react-native-paper';
import { useRecoverPassword, useRecoverUsername } from '@talkvane/providers';
import { useStyledTheme } from '@talkvane/themes';
import { REGEXP } from '@talkvane/utils';
import { CenteredPanel } from './page/CenteredPanel';
import { VTButton } from '../base/VTButton';
import { VTText } from '../base/VTText';
import { VTTextInput } from '../base/VTTextInput';

type RecoveryPageProps = {
  backAction?: () => void;
  onError: () => void;
  onSuccess: () => void;
};

type RequestPageProps = {
  header: string;
  backAction?: () => void;
  explanation: string;
  /** Renders the page's only text field, whose return key should call `send`. */
  field: (send: () => void) => ReactNode;
  button: string;
  canSend: boolean;
  onSend: () => Promise<void>;
};

const RequestPage = ({
  header,
  backAction,
  explanation,
  field,
  button,
  canSend,
  onSend,
}: RequestPageProps) => {
  // The button keeps its spinner after the response, because the portal then shows another page.
  const [isSending, setIsSending] = useState(false);
  const send = () => {
    if (isSending || !canSend) return;
    setIsSending(true);
    void onSend();
  };
  return (
    <CenteredPanel header={header} backAction={backAction} contentStyle={styles.panel}>
      <VTText fontSize={16} style={styles.explanation}>
        {explanation}
      </VTText>
      <View style={styles.field}>{field(send)}</View>
      <VTButton loading={isSending} disabled={isSending || !canSend} onPress={send}>
        {button}
      </VTButton>
    </CenteredPanel>
  );
};

export const RecoverPasswordPage = ({ backAction, ...outcome }: RecoveryPageProps) => {
  const { color } = useStyledTheme();
  const { forgotPassword } = useRecoverPassword(outcome);
  const [username, setUsername] = useState('');
  return (
    <RequestPage
      header="Recover your password"
      backAction={backAction}
      explanation="We’ve all been there. You will receive an email to reset the password."
      field={(send) => (
        <TextInput
          mode="outlined"
          outlineColor={color.black}
          label="Username"
          accessibilityLabel="Username"
          placeholder="username"
          autoComplete="off"
          autoCapitalize="none"
          autoCorrect={false}
          value={username}
          onChangeText={setUsername}
          onSubmitEditing={send}
          style={{ backgroundColor: color.white }}
        />
      )}
      button="Send Password"
      canSend={!!username}
      onSend={() => forgotPassword(username)}
    />
  );
};

export const RecoverUsernamePage = ({ backAction, ...outcome }: RecoveryPageProps) => {
  const { forgotUsername } = useRecoverUsername(outcome);
  const [email, setEmail] = useState('');
  return (
    <RequestPage
      header="Recover your username"
      backAction={backAction}
      explanation="You will receive an email to validate your identity and recover your username."
      field={(send) => (
        <VTTextInput
          label="Email"
          placeholder="name@example.com"
          keyboardType="email-address"
          value={email}
          onChangeText={setEmail}
          onSubmitEditing={send}
        />
      )}
      button="Send username"
      canSend={REGEXP.EMAIL.test(email)}
      onSend={() => forgotUsername(email)}
    />
  );
};

const styles = StyleSheet.create({
  panel: { padding: 32 },
  explanation: { marginTop: 16 },
  field: { width: '100%', marginVertical: 24 },
});

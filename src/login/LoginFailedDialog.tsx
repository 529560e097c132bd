import { useDialogFocus } from '@talkvane/components';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button, Dialog, Portal } from 'react-native-paper';
import { ThemedText, Typography } from '../ui';

const Message = ({ close }: { close: () => void }) => {
  const { t } = useTranslation();
  const ok = useRef<View>(null);
  useDialogFocus(ok, { close });
  return (
    <View style={styles.message}>
      <ThemedText style={styles.text} accessibilityRole="alert">
        {t('login.wrongPassword')}
      </ThemedText>
      <Button
        touchableRef={ok as React.RefObject<View>}
        uppercase={false}
        onPress={close}
        style={styles.button}
      >
        Ok
      </Button>
    </View>
  );
};

type Props = {
  isLoginFailedDialogVisible: boolean;
  setLoginFailedDialogVisibility: (visible: boolean) => void;
};

export const LoginFailedDialog = ({
  isLoginFailedDialogVisible,
  setLoginFailedDialogVisibility,
}: Props) => {
  const close = () => setLoginFailedDialogVisibility(false);
  return (
    <Portal>
      <Dialog visible={isLoginFailedDialogVisible} onDismiss={close} style={styles.dialog}>
        <Message close={close} />
      </Dialog>
    </Portal>
  );
};

const styles = StyleSheet.create({
  dialog: { width: '85%', maxWidth: 420, alignSelf: 'center', borderRadius: 14 },
  message: { padding: 24, paddingBottom: 12 },
  text: { ...Typography.paragraph, lineHeight: 23 },
  button: { alignSelf: 'flex-end', marginTop: 12 },
});

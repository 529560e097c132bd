import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, type View } from 'react-native';
import { Button, Dialog, Portal } from 'react-native-paper';
import { useDialogFocus } from '../navigation/useDialogFocus';
import { ThemedText, Typography } from '../ui';

type Props = {
  isLoginFailedDialogVisible: boolean;
  setLoginFailedDialogVisibility: (visible: boolean) => void;
};

export const LoginFailedDialog = ({
  isLoginFailedDialogVisible,
  setLoginFailedDialogVisibility,
}: Props) => {
  const { t } = useTranslation();
  const ok = useRef<View>(null);
  const close = () => setLoginFailedDialogVisibility(false);
  useDialogFocus(ok, { isOpen: isLoginFailedDialogVisible, close });
  return (
    <Portal>
      <Dialog visible={isLoginFailedDialogVisible} onDismiss={close} style={styles.dialog}>
        <Dialog.Content>
          <ThemedText style={Typography.paragraph} accessibilityRole="alert">
            {t('login.wrongPassword')}
          </ThemedText>
        </Dialog.Content>
        <Dialog.Actions>
          <Button touchableRef={ok as React.RefObject<View>} uppercase={false} onPress={close}>
            Ok
          </Button>
        </Dialog.Actions>
      </Dialog>
    </Portal>
  );
};

const styles = StyleSheet.create({
  dialog: { width: '85%', maxWidth: 420, alignSelf: 'center', borderRadius: 14 },
});

import { BodyText, useDialogFocus, VTButton } from '@talkvane/components';
import { corner, space } from '@talkvane/themes';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Dialog, Portal } from 'react-native-paper';

const Message = ({ close }: { close: () => void }) => {
  const { t } = useTranslation();
  const ok = useRef<View>(null);
  useDialogFocus(ok, { close });
  return (
    <View style={styles.message}>
      <BodyText accessibilityRole="alert">{t('login.wrongPassword')}</BodyText>
      <VTButton
        touchableRef={ok as React.RefObject<View>}
        size="large"
        onPress={close}
        style={styles.button}
      >
        Ok
      </VTButton>
    </View>
  );
};

export type LoginFailedDialogProps = {
  isLoginFailedDialogVisible: boolean;
  setLoginFailedDialogVisibility: (visible: boolean) => void;
};

export const LoginFailedDialog = ({
  isLoginFailedDialogVisible,
  setLoginFailedDialogVisibility,
}: LoginFailedDialogProps) => {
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
  dialog: { width: '85%', maxWidth: 420, alignSelf: 'center', borderRadius: corner.card },
  message: { padding: space.l },
  button: { alignSelf: 'flex-end', marginTop: space.m },
});

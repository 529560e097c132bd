import { useTranslation } from 'react-i18next';
import { Button, Dialog, Portal, Text } from 'react-native-paper';

type Props = {
  isLoginFailedDialogVisible: boolean;
  setLoginFailedDialogVisibility: (visible: boolean) => void;
};

export const LoginFailedDialog = ({
  isLoginFailedDialogVisible,
  setLoginFailedDialogVisibility,
}: Props) => {
  const { t } = useTranslation();
  const close = () => setLoginFailedDialogVisibility(false);
  return (
    <Portal>
      <Dialog visible={isLoginFailedDialogVisible} onDismiss={close}>
        <Dialog.Content>
          <Text>{t('login.wrongPassword')}</Text>
        </Dialog.Content>
        <Dialog.Actions>
          <Button onPress={close}>Ok</Button>
        </Dialog.Actions>
      </Dialog>
    </Portal>
  );
};

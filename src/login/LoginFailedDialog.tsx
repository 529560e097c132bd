import { useTranslation } from 'react-i18next';
import { Dialog, PillButton } from '../ui';

export type LoginFailedDialogProps = {
  isLoginFailedDialogVisible: boolean;
  setLoginFailedDialogVisibility: (visible: boolean) => void;
};

export const LoginFailedDialog = ({
  isLoginFailedDialogVisible,
  setLoginFailedDialogVisibility,
}: LoginFailedDialogProps) => {
  const { t } = useTranslation();
  const close = () => setLoginFailedDialogVisibility(false);
  return (
    <Dialog isOpen={isLoginFailedDialogVisible} onClose={close} text={t('login.wrongPassword')}>
      <PillButton title="Ok" onPress={close} />
    </Dialog>
  );
};

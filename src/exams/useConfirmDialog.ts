import { confirmInAlert } from '@talkvane/platform';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';

export const useConfirmDialog = () => {
  const { t } = useTranslation();
  const isOpen = useRef(false);
  /**
   * Opens a dialog, and runs the action that the student chooses. Does nothing if the dialog is already open.
   */
  const confirmDialog = (messageKey: string, onCancel: () => void, onOk: () => void) => {
    if (isOpen.current) return true;
    isOpen.current = true;
    confirmInAlert({
      title: '',
      message: t(messageKey),
      yes: t('okCaption'),
      no: t('cancelCaption'),
    }).then((isConfirmed) => {
      isOpen.current = false;
      return isConfirmed ? onOk() : onCancel();
    });
    return true;
  };
  return { confirmDialog };
};

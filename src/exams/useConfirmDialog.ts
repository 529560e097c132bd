import { confirmInAlert } from '@talkvane/platform';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';

export const useConfirmDialog = () => {
  const { t } = useTranslation();
  const isAsking = useRef(false);
  /**
   * Returns immediately, and later runs one of the two actions. Does nothing if the dialog is already open.
   */
  const confirmDialog = (messageKey: string, onCancel: () => void, onOk: () => void) => {
    if (isAsking.current) return true;
    isAsking.current = true;
    confirmInAlert({
      title: '',
      message: t(messageKey),
      yes: t('okCaption'),
      no: t('cancelCaption'),
    }).then((isSure) => {
      isAsking.current = false;
      return isSure ? onOk() : onCancel();
    });
    return true;
  };
  return { confirmDialog };
};

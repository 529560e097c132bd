import { askInAlert } from '@talkvane/platform';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';

export const useConfirmDialog = () => {
  const { t } = useTranslation();
  const isAsking = useRef(false);
  /**
   * Tells at once that it has asked; the answer runs one of the two actions. Who wants to leave again
   * meanwhile has the question before the eyes.
   */
  const confirmDialog = (messageKey: string, onCancel: () => void, onOk: () => void) => {
    if (isAsking.current) return true;
    isAsking.current = true;
    askInAlert({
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

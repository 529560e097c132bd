import { askInAlert } from '@talkvane/platform';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';

export const useConfirmDialog = () => {
  const { t } = useTranslation();
  /** Tells at once that it has asked; the answer runs one of the two actions. */
  const confirmDialog = useCallback(
    (messageKey: string, onCancel: () => void, onOk: () => void) => {
      askInAlert({
        title: '',
        message: t(messageKey),
        yes: t('okCaption'),
        no: t('cancelCaption'),
      }).then((isSure) => (isSure ? onOk() : onCancel()));
      return true;
    },
    [t],
  );
  return { confirmDialog };
};

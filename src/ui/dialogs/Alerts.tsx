import { Dialog, PillButton } from '@talkvane/components';
import { registerAlertRenderer, type AlertContent } from '@talkvane/platform';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';

type ShownAlert = AlertContent & { resolve: (isSure: boolean) => void };

/** Renders alerts as the app's own dialogs in browsers. Phones have native alerts. */
export const Alerts = () => {
  const { t } = useTranslation();
  const [alert, setAlert] = useState<ShownAlert>();
  const [isOpen, setIsOpen] = useState(false);
  useEffect(
    () =>
      registerAlertRenderer(
        (next) =>
          new Promise((resolve) => {
            setAlert({ ...next, resolve });
            setIsOpen(true);
          }),
      ),
    [],
  );
  if (!alert) return null;
  const { title, message, yes = t('okCaption'), no, resolve } = alert;
  // Hides the dialog but keeps `alert`, so that the texts stay visible while the dialog fades out.
  const close = (isSure: boolean) => {
    setIsOpen(false);
    resolve(isSure);
  };
  return (
    <Dialog isOpen={isOpen} onClose={() => close(false)} title={title} text={message}>
      {/* "No" is the main button, because "yes" may lose something, such as an exam's answers. */}
      {!!no && <PillButton title={no} onPress={() => close(false)} />}
      <PillButton kind={no ? 'text' : 'main'} title={yes} onPress={() => close(true)} />
    </Dialog>
  );
};

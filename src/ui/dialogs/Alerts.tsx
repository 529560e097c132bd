import { Dialog, PillButton } from '@talkvane/components';
import { drawAlerts, type DrawnAlert } from '@talkvane/platform';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';

type Shown = DrawnAlert & { answer: (isSure: boolean) => void };

/** Draws the alerts of browsers like every other question of the app; phones have windows for them. */
export const Alerts = () => {
  const { t } = useTranslation();
  const [alert, setAlert] = useState<Shown>();
  const [isOpen, setIsOpen] = useState(false);
  useEffect(
    () =>
      drawAlerts(
        (next) =>
          new Promise((answer) => {
            setAlert({ ...next, answer });
            setIsOpen(true);
          }),
      ),
    [],
  );
  if (!alert) return null;
  const { title, message, yes = t('okCaption'), no, answer } = alert;
  // Its texts stay while it fades.
  const close = (isSure: boolean) => {
    setIsOpen(false);
    answer(isSure);
  };
  return (
    <Dialog isOpen={isOpen} onClose={() => close(false)} title={title} text={message}>
      {/* What is asked about may cost something, such as an exam's answers. */}
      {!!no && <PillButton title={no} onPress={() => close(false)} />}
      <PillButton kind={no ? 'text' : 'main'} title={yes} onPress={() => close(true)} />
    </Dialog>
  );
};

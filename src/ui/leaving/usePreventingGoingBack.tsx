import { useNavigation, type NavigationAction } from '@react-navigation/native';
import { Dialog, PillButton, usePreventLeaving } from '@talkvane/components';
import { useUnsaved } from '@talkvane/platform';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

/**
 * Keeps the student from leaving a screen with unsaved changes. The screen must render `question`, a dialog
 * that asks whether to discard them.
 */
export const usePreventingGoingBack = (isDirty: boolean, title: string, description: string) => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const [isPreventGoingBackActive, setPreventGoingBackActive] = useState(isDirty);
  const [wasDirty, setWasDirty] = useState(isDirty);
  const [blockedAction, setBlockedAction] = useState<NavigationAction>();
  if (wasDirty !== isDirty) {
    setWasDirty(isDirty);
    setPreventGoingBackActive(isDirty);
  }
  useUnsaved(isPreventGoingBackActive);
  usePreventLeaving(isPreventGoingBackActive, setBlockedAction);

  const stay = () => setBlockedAction(undefined);
  const question = (
    <Dialog isOpen={!!blockedAction} onClose={stay} title={title} text={description}>
      <PillButton title={t('buttons.keep')} onPress={stay} />
      <PillButton
        kind="text"
        title={t('buttons.discard')}
        onPress={() => {
          stay();
          if (blockedAction) navigation.dispatch(blockedAction);
        }}
      />
    </Dialog>
  );
  return { isPreventGoingBackActive, setPreventGoingBackActive, question };
};

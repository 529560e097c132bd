import { useNavigation, type NavigationAction } from '@react-navigation/native';
import { Dialog, PillButton, useHeldPage } from '@talkvane/components';
import { useUnsaved } from '@talkvane/platform';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

/**
 * Holds every way out of a screen while there is something to lose. The screen draws `question`,
 * which asks whether to leave all the same.
 */
export const usePreventingGoingBack = (isDirty: boolean, title: string, description: string) => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const [isPreventGoingBackActive, setPreventGoingBackActive] = useState(isDirty);
  const [wasDirty, setWasDirty] = useState(isDirty);
  const [held, setHeld] = useState<NavigationAction>();
  if (wasDirty !== isDirty) {
    setWasDirty(isDirty);
    setPreventGoingBackActive(isDirty);
  }
  useUnsaved(isPreventGoingBackActive);
  useHeldPage(isPreventGoingBackActive, setHeld);

  const keep = () => setHeld(undefined);
  const question = (
    <Dialog isOpen={!!held} onClose={keep} title={title} text={description}>
      <PillButton title={t('buttons.keep')} onPress={keep} />
      <PillButton
        kind="text"
        title={t('buttons.discard')}
        onPress={() => {
          keep();
          if (held) navigation.dispatch(held);
        }}
      />
    </Dialog>
  );
  return { isPreventGoingBackActive, setPreventGoingBackActive, question };
};

import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator } from 'react-native-paper';

/**
 * React Native Paper's spinner, with a label for screen readers. Until the translations have loaded, the
 * label is the app's name.
 */
export const Loading = (props: ComponentProps<typeof ActivityIndicator>) => {
  const { t, ready } = useTranslation();
  const label = ready ? t('vtapp.kit.loading') : 'Talkvane';
  return <ActivityIndicator aria-label={label} {...props} />;
};

import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator } from 'react-native-paper';

/** The toolkit's activity indicator under the kit's name. */
export const Loading = (props: ComponentProps<typeof ActivityIndicator>) => {
  const { t } = useTranslation();
  return <ActivityIndicator aria-label={t('vtapp.kit.loading')} {...props} />;
};

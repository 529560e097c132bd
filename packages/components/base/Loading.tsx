import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator } from 'react-native-paper';

/** The toolkit's activity indicator under the kit's name. Phones also show it before there are texts. */
export const Loading = (props: ComponentProps<typeof ActivityIndicator>) => {
  const { t, ready } = useTranslation();
  const label = ready ? t('vtapp.kit.loading') : 'Talkvane';
  return <ActivityIndicator aria-label={label} {...props} />;
};

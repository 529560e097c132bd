import { useToolkitTheme } from '@talkvane/themes';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator } from 'react-native';

const sizes = { small: 24, large: 48 };

/** The browser turns this one by itself; the toolkit's is drawn anew for every step of its turn. */
export const Loading = ({
  size = 'small',
  ...props
}: Omit<ComponentProps<typeof ActivityIndicator>, 'ref'>) => {
  const { t } = useTranslation();
  const { primary } = useToolkitTheme().colors;
  return (
    <ActivityIndicator
      aria-label={t('vtapp.kit.loading')}
      color={primary}
      {...props}
      size={typeof size === 'number' ? size : sizes[size]}
    />
  );
};

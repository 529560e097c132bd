import { usePaperTheme } from '@talkvane/themes';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator } from 'react-native';

const sizes = { small: 24, large: 48 };

/**
 * Uses React Native's own spinner, which browsers animate with CSS. React Native Paper's spinner would run
 * JavaScript for each frame.
 */
export const Loading = ({
  size = 'small',
  ...props
}: Omit<ComponentProps<typeof ActivityIndicator>, 'ref'>) => {
  const { t } = useTranslation();
  const { primary } = usePaperTheme().colors;
  return (
    <ActivityIndicator
      aria-label={t('vtapp.kit.loading')}
      color={primary}
      {...props}
      size={typeof size === 'number' ? size : sizes[size]}
    />
  );
};

import { usePaperTheme } from '@talkvane/themes';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator } from 'react-native';

const sizes = { small: 24, large: 48 };

/**
 * React Native's own spinner, because browsers animate it with CSS, and React Native Paper's with JavaScript.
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

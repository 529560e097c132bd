import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useAnnounced } from '@talkvane/platform';
import { SadCloud } from '../icons/SadCloud';
import { EmptyState } from './EmptyState';

type FailedStateProps = {
  image?: ReactNode;
  /** Describes what happened, in words that students use. */
  title?: string;
  /** The advice below the title. By default, students should check their connection. */
  text?: string;
  onRetry: () => unknown;
  /** Other actions besides trying again. */
  children?: ReactNode;
};

/** Shown instead of content that failed to load, with a button to try again. */
export const FailedState = ({
  image = <SadCloud />,
  title,
  text,
  onRetry,
  children,
}: FailedStateProps) => {
  const { t } = useTranslation();
  const name = title ?? t('vtapp.kit.failed');
  const advice = text ?? t('vtapp.kit.checkConnection');
  useAnnounced(name, advice);
  return (
    <View accessibilityRole="alert">
      <EmptyState
        image={image}
        title={name}
        text={advice}
        actionTitle={t('vtapp.shell.tryAgain')}
        onAction={onRetry}
      >
        {children}
      </EmptyState>
    </View>
  );
};

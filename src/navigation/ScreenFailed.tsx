import { useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { FailedPage, PillButton } from '../ui';
import { crashTexts, ErrorBoundary } from './app/ErrorBoundary';

type Props = { tryAgain: () => void; title?: string; text?: string };

export const ScreenFailed = ({ tryAgain, title, text }: Props) => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <FailedPage title={title ?? t('vtapp.shell.screenFailed')} text={text} onRetry={tryAgain}>
      {navigation.canGoBack() && (
        <PillButton kind="text" title={t('vtapp.shell.back')} onPress={navigation.goBack} />
      )}
    </FailedPage>
  );
};

const ScreenCrashed = ({ tryAgain }: Props) => {
  const queryClient = useQueryClient();
  const retryWithoutCache = () => {
    // Discards all cached responses, because one of them may have caused the crash.
    queryClient.removeQueries({ predicate: (query) => !query.getObserversCount() });
    void queryClient.invalidateQueries();
    tryAgain();
  };
  return <ScreenFailed tryAgain={retryWithoutCache} {...crashTexts()} />;
};

/** Wraps each screen of a navigator in an error boundary, so that a crash doesn't affect the others. */
export const screenLayout = ({ children }: { children: ReactElement }) => (
  <ErrorBoundary Failed={ScreenCrashed}>{children}</ErrorBoundary>
);

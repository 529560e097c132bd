import { useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { FailedPage, PillButton } from '../ui';
import { brokenTexts, ErrorBoundary } from './app/ErrorBoundary';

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

const ScreenBroke = ({ tryAgain }: Props) => {
  const queries = useQueryClient();
  const startAnew = () => {
    // What broke the screen may be an answer that is kept.
    queries.removeQueries({ predicate: (query) => !query.getObserversCount() });
    void queries.invalidateQueries();
    tryAgain();
  };
  return <ScreenFailed tryAgain={startAnew} {...brokenTexts()} />;
};

/** Around each screen of a navigator: one that can't be drawn leaves the others as they are. */
export const screenLayout = ({ children }: { children: ReactElement }) => (
  <ErrorBoundary Failed={ScreenBroke}>{children}</ErrorBoundary>
);

import { useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { ErrorScreen } from '../ui';
import { ErrorBoundary } from './app/ErrorBoundary';

type Props = { tryAgain: () => void; messageKey?: string };

export const ScreenFailed = ({ tryAgain, messageKey = 'vtapp.shell.screenFailed' }: Props) => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <ErrorScreen
      message={t(messageKey)}
      buttonText={t('vtapp.shell.tryAgain')}
      onPress={tryAgain}
      {...(navigation.canGoBack() && {
        backText: t('vtapp.shell.back'),
        onBack: navigation.goBack,
      })}
    />
  );
};

const ScreenBroke = ({ tryAgain }: Props) => {
  const queries = useQueryClient();
  const startAnew = () => {
    // What broke it may be an answer that is kept.
    queries.removeQueries({ predicate: (query) => !query.getObserversCount() });
    void queries.invalidateQueries();
    tryAgain();
  };
  return <ScreenFailed tryAgain={startAnew} messageKey="vtapp.shell.appFailed" />;
};

/** Around each screen of a navigator: one that can't be drawn leaves the others as they are. */
export const screenLayout = ({ children }: { children: ReactElement }) => (
  <ErrorBoundary Failed={ScreenBroke}>{children}</ErrorBoundary>
);

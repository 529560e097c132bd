import { ToolkitProvider } from '@talkvane/components';
import { i18n } from '@talkvane/platform';
import { EnvironmentProvider } from '@talkvane/providers';
import { QueryClientProvider, type QueryClient } from '@tanstack/react-query';
import { Provider as CellStore } from 'jotai';
import { Suspense, type ComponentProps, type ReactNode } from 'react';
import { I18nextProvider } from 'react-i18next';
import {
  ConfigProvider,
  RemoteConfigProvider,
  usePersistEnvironment,
  useRemoteConfigInit,
} from '../config';
import { ErrorBoundary } from '../navigation/app/ErrorBoundary';
import { LoadingScreen, theme } from '../ui';

const AppWithConfig = ({ children }: { children: ReactNode }) => {
  useRemoteConfigInit();
  const [environment] = usePersistEnvironment();
  if (!environment) return <LoadingScreen />;
  return (
    <EnvironmentProvider env={environment}>
      <ConfigProvider>
        <I18nextProvider i18n={i18n}>{children}</I18nextProvider>
      </ConfigProvider>
    </EnvironmentProvider>
  );
};

type Props = {
  queries: QueryClient;
  /** Tests bring one of their own; the app makes its own. */
  cells?: ComponentProps<typeof CellStore>['store'];
  children: ReactNode;
};

/** What stands around every screen before anybody signs in; `AppProviders` hold the rest. */
export const AppFrame = ({ queries, cells, children }: Props) => (
  <QueryClientProvider client={queries}>
    <ToolkitProvider theme={theme}>
      <ErrorBoundary>
        <Suspense fallback={<LoadingScreen />}>
          <CellStore store={cells}>
            <RemoteConfigProvider>
              <AppWithConfig>{children}</AppWithConfig>
            </RemoteConfigProvider>
          </CellStore>
        </Suspense>
      </ErrorBoundary>
    </ToolkitProvider>
  </QueryClientProvider>
);

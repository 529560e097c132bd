import './ahead';
import { ToolkitProvider } from '@talkvane/components';
import { errorReports, i18n, initAppAttestation, lockPhoneToPortrait } from '@talkvane/platform';
import { EnvironmentProvider } from '@talkvane/providers';
import { QueryClientProvider } from '@tanstack/react-query';
import axios from 'axios';
import { Provider as CellStore } from 'jotai';
import { Suspense, useEffect } from 'react';
import { I18nextProvider } from 'react-i18next';
import { LogBox } from 'react-native';
import {
  ConfigProvider,
  RemoteConfigProvider,
  usePersistEnvironment,
  useRemoteConfigInit,
} from '../config';
import AppScreen from '../navigation/AppScreen';
import { ErrorBoundary } from '../navigation/ErrorBoundary';
import { LoadingScreen } from '../navigation/LoadingScreen';
import { theme } from '../navigation/theme';
import { initErrorReporting } from './errorReporting';
import { queryClient } from './queryClient';

LogBox.ignoreLogs(['Setting a timer']);

// No screen waits for good for an answer that got lost.
axios.defaults.timeout = 60_000;

initErrorReporting();
initAppAttestation();

const AppWithConfig = () => {
  useRemoteConfigInit();
  const [environment] = usePersistEnvironment();
  if (!environment) return <LoadingScreen />;
  return (
    <EnvironmentProvider env={environment}>
      <ConfigProvider>
        <I18nextProvider i18n={i18n}>
          <AppScreen />
        </I18nextProvider>
      </ConfigProvider>
    </EnvironmentProvider>
  );
};

export const App = () => {
  useEffect(() => {
    // A device that doesn't say what it is turns freely.
    lockPhoneToPortrait().catch(() => {});
  }, []);

  return (
    <errorReports.TouchBoundary>
      <QueryClientProvider client={queryClient}>
        <ToolkitProvider theme={theme}>
          <ErrorBoundary>
            <Suspense fallback={<LoadingScreen />}>
              <CellStore>
                <RemoteConfigProvider>
                  <AppWithConfig />
                </RemoteConfigProvider>
              </CellStore>
            </Suspense>
          </ErrorBoundary>
        </ToolkitProvider>
      </QueryClientProvider>
    </errorReports.TouchBoundary>
  );
};

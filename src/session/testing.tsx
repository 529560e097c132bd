import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { createStore, Provider as CellStore } from 'jotai';
import type { ReactNode } from 'react';
import { EnvironmentProvider } from '@talkvane/hooks';
import { ConfigProvider, RemoteConfigProvider } from '../config';
import { KravelConfigProvider, LoginProvider, ProfileProvider, UserProgressProvider } from '.';

/** What surrounds a screen of the app, for unit tests: the providers with a fresh state each time. */
export const createAppAround = () => {
  const cells = createStore();
  const queries = new QueryClient({
    defaultOptions: { queries: { retry: false, gcTime: 0 }, mutations: { gcTime: 0 } },
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={queries}>
      <CellStore store={cells}>
        <RemoteConfigProvider>
          <EnvironmentProvider env="prod">
            <ConfigProvider>
              <LoginProvider>
                <ProfileProvider>
                  <KravelConfigProvider>
                    <UserProgressProvider>{children}</UserProgressProvider>
                  </KravelConfigProvider>
                </ProfileProvider>
              </LoginProvider>
            </ConfigProvider>
          </EnvironmentProvider>
        </RemoteConfigProvider>
      </CellStore>
    </QueryClientProvider>
  );
  return { cells, wrapper };
};

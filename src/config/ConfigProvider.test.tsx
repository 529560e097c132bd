import AsyncStorage from '@react-native-async-storage/async-storage';
import { preferredLanguageAtom } from '@talkvane/atoms';
import { EnvironmentProvider } from '@talkvane/hooks';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import type { PropsWithChildren } from 'react';
import { connectToSchool } from '../../school/testing';
import { queryClient } from '../start/queryClient';
import { ConfigProvider, useAvailableLanguages, useConfigContext } from './ConfigProvider';
import { hostsConfig } from './hosts';

connectToSchool();

const Root = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>
    <EnvironmentProvider env="prod">
      <ConfigProvider>{children}</ConfigProvider>
    </EnvironmentProvider>
  </QueryClientProvider>
);

const useSettings = () => ({ ...useConfigContext(), languages: useAvailableLanguages() });
const start = () => renderHook(useSettings, { wrapper: Root }).result;

beforeEach(() => AsyncStorage.clear());
afterEach(() => queryClient.clear());

test('settings are restored after a restart', async () => {
  const first = start();
  await waitFor(() => expect(first.current.isConfigLoaded).toBe(true));
  expect(first.current).toMatchObject({
    preferredLang: 'en',
    centrosModeEnabled: false,
    soundEffectsEnabled: true,
    vibrationEnabled: true,
  });
  await waitFor(() =>
    expect(first.current.languages).toContainEqual(expect.objectContaining({ code: 'es' })),
  );
  act(() => {
    first.current.setLanguage('es');
    first.current.setLanguage('');
    first.current.handleSoundEffectsChange(false);
    first.current.setCentroModeEnabled(true);
  });
  const second = start();
  await waitFor(() => expect(second.current.soundEffectsEnabled).toBe(false));
  expect(second.current).toMatchObject({
    preferredLang: 'es',
    centrosModeEnabled: true,
    vibrationEnabled: true,
  });
  expect(getDefaultStore().get(preferredLanguageAtom)).toBe('es');
});

test('settings that fail to load are read again', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await AsyncStorage.setItem('PREFERRED_LANG', 'tr');
  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValueOnce(new Error('Busy'));
  const result = start();
  await waitFor(() => expect(result.current.preferredLang).toBe('tr'), { timeout: 3000 });
  expect(result.current.isConfigLoaded).toBe(true);
});

test('only the school hosts that need the access token receive it', () => {
  const hostOf = (url: string) => new URL(url).hostname;
  const { bearerList, authorizationList, ...hosts } = hostsConfig.prod;
  const listed = [...bearerList, ...authorizationList].map(hostOf);
  const { speechaceHost, vtActivityContentUrl, prismicUrl, zoomTestLink, progressServiceUrl } =
    hosts;
  for (const url of [
    speechaceHost,
    vtActivityContentUrl,
    prismicUrl,
    zoomTestLink,
    progressServiceUrl,
  ]) {
    expect(listed).not.toContain(hostOf(url));
  }
  expect(bearerList.map(hostOf)).not.toContain(hostOf(hosts.aiService));
  expect(authorizationList).toEqual([hosts.aiService]);
});

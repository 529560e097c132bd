import { remoteConfig } from '@talkvane/platform';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { RemoteConfigProvider, useRemoteConfig, useRemoteConfigInit } from './remote-config';

const resume = () =>
  jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => listener('active'));

const start = () =>
  renderHook(
    () => {
      useRemoteConfigInit();
      return useRemoteConfig().getRemoteValue;
    },
    { wrapper: RemoteConfigProvider },
  ).result;

beforeEach(() => {
  jest.restoreAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'info').mockImplementation();
  jest.spyOn(AppState, 'addEventListener');
});

test('remote values are parsed, and updated when the app resumes', async () => {
  jest.spyOn(remoteConfig, 'getAll').mockReturnValue({
    isSignupButtonEnabled: 'true',
    minRequiredVersion: '3.40',
    minimumAppVersionZoomSDK: '1.0.0',
    appDownloadUrl: '',
    lfaRemoteConfig: '{"excludedCountries":["cu"]}',
  });
  const result = start();
  expect(result.current('minimumAppVersionZoomSDK')).toBeUndefined();
  await waitFor(() => expect(result.current('isSignupButtonEnabled')).toBe(true));
  expect(result.current('minRequiredVersion')).toBe(3.4);
  expect(result.current('minimumAppVersionZoomSDK')).toBe('1.0.0');
  expect(result.current('appDownloadUrl')).toBeUndefined();
  expect(result.current('lfaRemoteConfig')).toEqual({ excludedCountries: ['cu'] });

  jest.mocked(remoteConfig.getAll).mockReturnValue({ isSignupButtonEnabled: 'false' });
  act(resume);
  expect(result.current('isSignupButtonEnabled')).toBe(false);
});

test('remote values that fail to load at app start are fetched again', async () => {
  jest.useFakeTimers();
  jest.spyOn(remoteConfig, 'fetchAndActivate').mockRejectedValueOnce(new Error('Offline'));
  jest.spyOn(remoteConfig, 'getAll').mockReturnValue({ isSignupButtonEnabled: 'true' });
  const result = start();
  await act(async () => {});
  act(resume);
  expect(result.current('isSignupButtonEnabled')).toBeUndefined();
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(result.current('isSignupButtonEnabled')).toBe(true);
  jest.useRealTimers();
});

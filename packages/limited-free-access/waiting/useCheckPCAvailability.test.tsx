import { EnvironmentProvider } from '@talkvane/hooks';
import { focusManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { connectToSchool } from '../../../school/testing';
import { useCheckPCAvailability } from './useCheckPCAvailability';

test('polling for classes continues in a background tab', async () => {
  jest.useFakeTimers();
  const school = connectToSchool();
  school.plan({ service: 'classtracker', path: '*', status: 404, times: 2 });
  const onAvailable = jest.fn();
  const queryClient = new QueryClient();
  renderHook(() => useCheckPCAvailability('contact-1001', onAvailable), {
    wrapper: ({ children }) => (
      <EnvironmentProvider env="prod">
        <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
      </EnvironmentProvider>
    ),
  });
  focusManager.setFocused(false);
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(onAvailable).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(onAvailable).toHaveBeenCalledTimes(1);
  focusManager.setFocused(undefined);
});

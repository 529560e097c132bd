import { ToastProvider } from '@talkvane/components';
import { act, renderHook, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { connectToSchool } from '../../../school/testing';
import { createAppAround } from '../../testing/around';
import { useZoom } from './useZoom';

test("a tour's meeting that cannot be opened says so", async () => {
  connectToSchool();
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No browser'));
  const { wrapper: Around } = createAppAround();
  const { result } = renderHook(useZoom, {
    wrapper: ({ children }) => (
      <Around>
        <ToastProvider>{children}</ToastProvider>
      </Around>
    ),
  });
  await waitFor(() => expect(result.current).toBeTruthy());
  await act(() => result.current.openPlatformTourZoom('https://meetings.school.localhost/j/1'));
  expect(await screen.findByText("That didn't work. Please try again.")).toBeOnTheScreen();
});

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert, Linking } from 'react-native';
import { openApp } from '../../testing';
import { RootRoute } from '../routes';
import { navigationRef } from './navigationRef';

const listen = jest.spyOn(Linking, 'addEventListener');
const openLink = (path: string) =>
  act(async () =>
    listen.mock.calls.forEach(([, listener]) => listener({ url: `talkvane://${path}` })),
  );

test('deep links open their screens in the running app, with the tabs below', async () => {
  const { currentRoutes } = await openApp({ as: 'maria' });
  for (const [path, opened] of [
    ['game/rules', 'GameRules'],
    ['profile', 'Profile'],
    ['game/rules', 'GameRules'],
    ['profile/tour', 'PlatformTour'],
    ['progress', 'Progress'],
    ['game', 'Gamification'],
  ]) {
    await openLink(path);
    await waitFor(() => expect(currentRoutes().at(-1)).toBe(opened));
    expect(currentRoutes().includes('Tab') || navigationRef.canGoBack()).toBe(true);
  }
});

test.each([
  ['', undefined],
  [' below another page', { points: 20 }],
])('a deep link asks for confirmation before it closes an exam%s', async (_, award) => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  alert.mockClear();
  const { currentRoutes, go } = await openApp({ as: 'omar', at: [RootRoute.EOL_EXAM] });
  await screen.findByLabelText('Level exam');
  if (award) await go([RootRoute.TOAST_DETAIL], award);
  await openLink('progress');
  expect(alert).toHaveBeenCalledTimes(1);
  expect(currentRoutes()).toContain(award ? RootRoute.TOAST_DETAIL : RootRoute.EOL_EXAM);
  act(() => alert.mock.lastCall![2]![1].onPress!());
  await waitFor(() => expect(currentRoutes()).toContain('ProgressStack'));
});

test('a deep link that arrives during the log-in opens after it', async () => {
  // React Navigation logs an error, because no log-in screen matches the link. The test hides this error.
  jest.spyOn(console, 'error').mockImplementation();
  const { currentRoutes } = await openApp();
  await openLink('progress');
  fireEvent.changeText(screen.getByLabelText('Email'), 'maria');
  fireEvent.changeText(screen.getByLabelText('Password'), 'secret');
  fireEvent.press(screen.getByRole('button', { name: 'Log in' }));
  await waitFor(() => expect(currentRoutes()).toContain('Tab'), { timeout: 60_000 });
  expect(currentRoutes()).toContain('ProgressStack');
});

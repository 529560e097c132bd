import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert, Linking } from 'react-native';
import { openApp } from '../../testing';
import { RootRoute } from '../routes';
import { navigationRef } from './navigationRef';

const listen = jest.spyOn(Linking, 'addEventListener');
const follow = (path: string) =>
  act(async () => listen.mock.calls.forEach(([, tell]) => tell({ url: `talkvane://${path}` })));

test('links open their places in the open app, and the tabs stay beneath', async () => {
  const { place } = await openApp({ as: 'maria' });
  for (const [path, opened] of [
    ['game/rules', 'GameRules'],
    ['profile', 'Profile'],
    ['game/rules', 'GameRules'],
    ['profile/tour', 'PlatformTour'],
    ['progress', 'Progress'],
    ['game', 'Gamification'],
  ]) {
    await follow(path);
    await waitFor(() => expect(place().at(-1)).toBe(opened));
    expect(place().includes('Tab') || navigationRef.canGoBack()).toBe(true);
  }
});

test.each([
  ['', undefined],
  [' below another page', { points: 20 }],
])('a link asks before it closes an exam%s', async (_, award) => {
  const ask = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  ask.mockClear();
  const { place, go } = await openApp({ as: 'omar', at: [RootRoute.EOL_EXAM] });
  await screen.findByLabelText('Level exam');
  if (award) await go([RootRoute.TOAST_DETAIL], award);
  await follow('progress');
  expect(ask).toHaveBeenCalledTimes(1);
  expect(place()).toContain(award ? RootRoute.TOAST_DETAIL : RootRoute.EOL_EXAM);
  act(() => ask.mock.lastCall![2]![1].onPress!());
  await waitFor(() => expect(place()).toContain('ProgressStack'));
});

test('a link that comes during the log-in opens after it', async () => {
  // The container says, in development, that the link has no screen yet.
  jest.spyOn(console, 'error').mockImplementation();
  const { place } = await openApp();
  await follow('progress');
  fireEvent.changeText(screen.getByLabelText('Email'), 'maria');
  fireEvent.changeText(screen.getByLabelText('Password'), 'secret');
  fireEvent.press(screen.getByRole('button', { name: 'Log in' }));
  await waitFor(() => expect(place()).toContain('Tab'), { timeout: 60_000 });
  expect(place()).toContain('ProgressStack');
});

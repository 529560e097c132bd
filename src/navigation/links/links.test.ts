import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { openApp } from '../../testing';

test('a link that comes during the log-in opens after it', async () => {
  // The container says, in development, that the link has no screen yet.
  jest.spyOn(console, 'error').mockImplementation();
  const listen = jest.spyOn(Linking, 'addEventListener');
  const { place } = await openApp();
  const link = { url: 'talkvane://progress' };
  await act(async () => listen.mock.calls.forEach(([, follow]) => follow(link)));
  fireEvent.changeText(screen.getByLabelText('Email'), 'maria');
  fireEvent.changeText(screen.getByLabelText('Password'), 'secret');
  fireEvent.press(screen.getByRole('button', { name: 'Log in' }));
  await waitFor(() => expect(place()).toContain('Tab'), { timeout: 60_000 });
  expect(place()).toContain('ProgressStack');
});

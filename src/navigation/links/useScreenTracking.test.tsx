import { analytics } from '@talkvane/platform';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openApp } from '../../testing';

test("analytics logs each opened screen by its own name, but not the app's first screen", async () => {
  const logScreenView = jest.spyOn(analytics, 'logScreenView');
  await openApp({ as: 'maria' });
  fireEvent.press(await screen.findByRole('button', { name: 'Tools' }));
  await screen.findByRole('button', { name: 'Dictionary' });
  await waitFor(() => expect(logScreenView).toHaveBeenCalled());
  expect(logScreenView.mock.calls.flat()).toEqual(['ToolBox']);
});

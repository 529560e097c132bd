import { analytics } from '@talkvane/platform';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openApp } from '../../testing';

test('analytics logs screens by their own names, except the first one', async () => {
  const logScreenView = jest.spyOn(analytics, 'logScreenView');
  await openApp({ as: 'maria' });
  fireEvent.press(await screen.findByRole('button', { name: 'Tools' }));
  await screen.findByRole('button', { name: 'Dictionary' });
  await waitFor(() => expect(logScreenView).toHaveBeenCalled());
  expect(logScreenView.mock.calls.flat()).toEqual(['ToolBox']);
});

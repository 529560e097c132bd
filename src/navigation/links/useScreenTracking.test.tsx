import { analytics } from '@talkvane/platform';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openApp } from '../../testing';

test('analytics hear of screens by their own names, and not of the first', async () => {
  const tell = jest.spyOn(analytics, 'logScreenView');
  await openApp({ as: 'maria' });
  fireEvent.press(await screen.findByRole('button', { name: 'Tools' }));
  await screen.findByRole('button', { name: 'Dictionary' });
  await waitFor(() => expect(tell).toHaveBeenCalled());
  expect(tell.mock.calls.flat()).toEqual(['ToolBox']);
});

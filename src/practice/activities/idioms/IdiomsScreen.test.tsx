import { act, fireEvent, screen } from '@testing-library/react-native';
import { ActivitiesRoute } from '../../../lessons/routes';
import { navigationRef } from '../../../navigation/links/navigationRef';
import { RootRoute } from '../../../navigation/routes';
import { openApp } from '../../../testing';

test('an expression counts as finished from its last right answer on', async () => {
  const reportActivityProgress = jest.fn();
  const item = { id: 9202, url: 'https://school.example/?q=under-the-weather' };
  await openApp({
    as: 'maria',
    at: [RootRoute.ACTIVITIES, ActivitiesRoute.IDIOMS],
    params: { item, reportActivityProgress },
  });
  fireEvent.press(await screen.findByRole('button', { name: 'Start' }));
  fireEvent.press(screen.getByText('She feels ill'));
  const last = await screen.findByText(/it's getting better/);
  fireEvent.press(last);
  expect(screen.queryByText('Congratulations!')).toBeNull();
  await act(async () => navigationRef.goBack());
  expect(reportActivityProgress.mock.calls).toEqual([[true, expect.any(Number)]]);
});

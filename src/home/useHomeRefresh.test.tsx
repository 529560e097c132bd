import { act, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { openApp } from '../testing';

test('pull-to-refresh shows an error even if only the live classes fail to load', async () => {
  const { school } = await openApp({ as: 'maria' });
  await screen.findByText('Common expressions');
  const pull = () =>
    act(async () => screen.UNSAFE_getAllByType(RefreshControl)[0].props.onRefresh());
  await pull();
  expect(screen.queryByText(/^That didn't work/)).toBeNull();
  school.plan({
    service: 'webapp',
    path: '/lp2-kravel-webapp/liveclasses/*',
    status: 500,
    times: 9,
  });
  await pull();
  await screen.findByText(/^That didn't work/);
});

import { fireEvent, screen } from '@testing-library/react-native';
import { ActivityIndicator } from 'react-native';
import { connectToSchool } from '../../school/testing';
import { HomeRoute, RootRoute, TabRoute } from '../navigation/routes';
import { holdResponses, openApp } from '../testing';

const press = async (name: string) => fireEvent.press(await screen.findByText(name));

const at = [RootRoute.TAB, TabRoute.HOME_STACK, HomeRoute.PLATFORM_TOUR];

test('retrying a failed request for the next tour shows a spinner and then the countdown', async () => {
  const school = connectToSchool();
  const path = '/platform-tours/next';
  school.plan({ service: 'liveclasses', path, status: 500, times: Infinity });
  await openApp({ as: 'maria', school, at });
  await press('Português');
  await press('Continue');
  const retry = await screen.findByRole('button', { name: 'Try again' });
  school.planned.length = 0;
  // A fixed response, because the local school's next tour may just have started.
  const body = { countDownTimeInSeconds: 600, setUpTimeInSeconds: 300 };
  school.plan({ service: 'liveclasses', path, status: 200, body });
  const release = holdResponses(school, path);
  fireEvent.press(retry);
  await screen.findByRole('button', { name: 'Try again', busy: true });
  expect(screen.UNSAFE_getAllByType(ActivityIndicator)).not.toHaveLength(0);
  release();
  await screen.findByText('The next tour begins in');
});

test('joining a tour that has started but has no meeting link shows an error', async () => {
  const school = connectToSchool();
  school.plan({
    service: 'liveclasses',
    path: '/platform-tours/next',
    status: 200,
    body: { countDownTimeInSeconds: 0, setUpTimeInSeconds: 300 },
    times: Infinity,
  });
  await openApp({ as: 'maria', school, at });
  await press('Português');
  await press('Continue');
  await press('Join');
  expect(await screen.findByText("That didn't work. Please try again.")).toBeOnTheScreen();
});

import { fireEvent, screen } from '@testing-library/react-native';
import { ActivityIndicator } from 'react-native';
import { connectToSchool } from '../../school/testing';
import { HomeRoute, RootRoute, TabRoute } from '../navigation/routes';
import { holdAnswers, openApp } from '../testing';

const press = async (name: string) => fireEvent.press(await screen.findByText(name));

const at = [RootRoute.TAB, TabRoute.HOME_STACK, HomeRoute.PLATFORM_TOUR];

test('who asks again for the next tour sees that it is on its way, and then when it is', async () => {
  const school = connectToSchool();
  const path = '/platform-tours/next';
  school.plan({ service: 'liveclasses', path, status: 500, times: Infinity });
  await openApp({ as: 'maria', school, at });
  await press('Português');
  await press('Continue');
  const retry = await screen.findByRole('button', { name: 'Try again' });
  school.planned.length = 0;
  // Now and then the school's own has just begun.
  const body = { countDownTimeInSeconds: 600, setUpTimeInSeconds: 300 };
  school.plan({ service: 'liveclasses', path, status: 200, body });
  const release = holdAnswers(school, path);
  fireEvent.press(retry);
  await screen.findByRole('button', { name: 'Try again', busy: true });
  expect(screen.UNSAFE_getAllByType(ActivityIndicator)).not.toHaveLength(0);
  release();
  await screen.findByText('The next tour begins in');
});

test('a tour that has begun, but has no way in, says so', async () => {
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

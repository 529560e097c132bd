import { fireEvent, screen } from '@testing-library/react-native';
import { connectToSchool } from '../../school/testing';
import { HomeRoute, RootRoute, TabRoute } from '../navigation/routes';
import { openApp } from '../testing';

const press = async (name: string) => fireEvent.press(await screen.findByText(name));

test('a tour that has begun, but has no way in, says so', async () => {
  const school = connectToSchool();
  school.plan({
    service: 'liveclasses',
    path: '/platform-tours/next',
    status: 200,
    body: { countDownTimeInSeconds: 0, setUpTimeInSeconds: 300 },
    times: Infinity,
  });
  const at = [RootRoute.TAB, TabRoute.HOME_STACK, HomeRoute.PLATFORM_TOUR];
  await openApp({ as: 'maria', school, at });
  await press('Português');
  await press('Continue');
  await press('Join');
  expect(await screen.findByText("That didn't work. Please try again.")).toBeOnTheScreen();
});

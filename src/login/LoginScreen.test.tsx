import { fireEvent, screen } from '@testing-library/react-native';
import { connectToSchool } from '../../school/testing';
import { AuthRoute, LFARoute, LoginRoute } from '../navigation/routes';
import { openApp } from '../testing';

test('a new account that the school refuses for now can be tried again in the sign-up', async () => {
  const school = connectToSchool();
  const body = { status: 'FAILED_AUTHORIZATION', reason: 'ACTIVATION_IN_PROGRESS' };
  school.plan({ service: 'sso', path: '/sso-tokens', status: 200, body });
  const { go, place } = await openApp({ at: [AuthRoute.LOGIN_STACK, LoginRoute.LOGIN], school });
  await go([AuthRoute.LFA, LFARoute.LFA_NAVIGATION, 'LFAConfirmLevel']);
  fireEvent.press(await screen.findByRole('button', { name: 'Open my school' }));
  await screen.findByText("That didn't work. Please try again.");
  expect(place()).toContain('LFAConfirmLevel');
});

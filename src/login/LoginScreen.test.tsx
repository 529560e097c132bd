import { analytics } from '@talkvane/platform';
import { fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { connectToSchool } from '../../school/testing';
import { AuthRoute, LFARoute, LoginRoute } from '../navigation/routes';
import { openApp } from '../testing';

test('if a new account is still being activated, the sign-up shows an error and can be retried', async () => {
  const school = connectToSchool();
  const body = { status: 'FAILED_AUTHORIZATION', reason: 'ACTIVATION_IN_PROGRESS' };
  school.plan({ service: 'sso', path: '/sso-tokens', status: 200, body });
  const { go, currentRoutes } = await openApp({
    at: [AuthRoute.LOGIN_STACK, LoginRoute.LOGIN],
    school,
  });
  await go([AuthRoute.LFA, LFARoute.LFA_NAVIGATION, 'LFAConfirmLevel']);
  fireEvent.press(await screen.findByRole('button', { name: 'Open my school' }));
  await screen.findByText("That didn't work. Please try again.");
  expect(currentRoutes()).toContain('LFAConfirmLevel');
});

test.each([
  [AuthRoute.LFA, LFARoute.LFA_HELP, ['lfa_advisor_screen', 'lfa_advisor_call']],
  [AuthRoute.LOGIN_STACK, LoginRoute.LOGIN_HELP, []],
])('a failed phone call on %s/%s is logged and shows an error', async (stack, route, expected) => {
  const logEvent = jest.spyOn(analytics, 'logEvent').mockReset().mockResolvedValue();
  // Simulates a tablet, which has no dialer.
  jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('Nothing opens this'));
  await openApp({ at: [stack, route] });
  fireEvent.press(await screen.findByRole('button', { name: 'Talk to our team' }));
  const names = logEvent.mock.calls.map(([name]) => name);
  expect(names.filter((name) => name.startsWith('lfa_advisor'))).toEqual(expected);
  await screen.findByText("That didn't work. Please try again.");
});

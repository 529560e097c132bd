import { act, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { connectToSchool } from '../../school/testing';
import { RootRoute, TabRoute } from '../navigation/routes';
import { openApp } from '../testing';

test("the home refetches a profile that changed elsewhere, and an open exam doesn't", async () => {
  const { now } = Date;
  let awayMs = 0;
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + awayMs);
  const listen = jest.mocked(AppState.addEventListener);
  /** Simulates a return to the app after five minutes, in which the student used another device. */
  const resumeApp = () =>
    act(async () => {
      awayMs += 5 * 60_000;
      listen.mock.calls.forEach(([event, listener]) => event === 'change' && listener('active'));
    });
  const school = connectToSchool();
  const { go } = await openApp({ as: 'maria', school });
  const countRequests = () =>
    school.requests.filter(({ path }) => path.startsWith('/v1/profile/person/lite')).length;

  school.db.prod.students.find(({ username }) => username === 'maria')!.firstName = 'Marisol';
  await go([RootRoute.EOL_EXAM]);
  const before = countRequests();
  await resumeApp();
  expect(countRequests()).toBe(before);
  await go([RootRoute.TAB, TabRoute.HOME_STACK]);
  await waitFor(() => expect(screen.queryAllByText(/Marisol/)).not.toHaveLength(0));
  expect(countRequests()).toBe(before + 1);
  clock.mockRestore();
});

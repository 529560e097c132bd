import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { classesAt, openSlot } from '../../../school/classes/class-schedule';
import { connectToSchool } from '../../../school/testing';
import { openApp } from '../../testing';

// Enables the new class cards. They need a minimum app version, which comes from the local school's remote
// config.
jest.mock('../../config/version', () => ({ version: '9.0.0' }));
jest.mock('../../../packages/platform/remote-config', () =>
  jest.requireActual('../../../packages/platform/remote-config/index.web'),
);

test('the end of the onboarding is reported once, even if the profile fails to load', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const school = connectToSchool();
  const maria = school.db.prod.students[0];
  Object.assign(maria, { lfa: true, bilingualEnabled: false, lcOnboardingTaken: false });
  await openApp({ as: 'maria', school });
  const start = await screen.findByText('Start');
  school.plan({
    service: 'profile',
    path: '/v1/profile/person/lite/1001',
    status: 500,
    times: Infinity,
  });
  fireEvent.press(start);
  // A spinner keeps the space until the profile has loaded, so that nothing below moves.
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  await waitFor(() => expect(maria.lcOnboardingTaken).toBe(true));

  const retry = await screen.findByText('Try again');
  const ends = school.requests.filter(({ path }) => path.endsWith('/v1/persons/specific'));
  expect(ends).toHaveLength(1);
  school.planned.length = 0;
  fireEvent.press(retry);
  expect(await screen.findByText('Small talk')).toBeOnTheScreen();
});

test('a student with a booked class can join it without the onboarding', async () => {
  const school = connectToSchool();
  Object.assign(school.db.prod.students[0], { lfa: true, lcOnboardingTaken: false });
  const [{ id: classId }] = classesAt(openSlot(school.now()));
  school.db.prod.liveClasses.bookings.set(1001, { classId, bookedAt: school.now() - 20_000 });
  await openApp({ as: 'maria', school });
  expect(await screen.findByText('Join the class')).toBeOnTheScreen();
});

test('the home still works if the app doesn’t know the preferred kind of teacher', async () => {
  const school = connectToSchool();
  Object.assign(school.db.prod.students[0], { preferredTeacherType: 'VISITING' });
  await openApp({ as: 'maria', school });
  expect(await screen.findByText('Choose your teacher')).toBeOnTheScreen();
});

import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { classesAt, openSlot } from '../../../school/classes/class-schedule';
import { connectToSchool } from '../../../school/testing';
import { openApp } from '../../testing';

// A phone with the school's newest features, whose provider of remote values is the school.
jest.mock('../../config/version', () => ({ version: '9.0.0' }));
jest.mock('../../../packages/platform/remote-values', () =>
  jest.requireActual('../../../packages/platform/remote-values/index.web'),
);

test('the school hears once that the onboarding was taken, also while the profile fails', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const school = connectToSchool();
  const maria = school.world.prod.students[0];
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
  // What follows on the home keeps its place until the school has answered.
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  await waitFor(() => expect(maria.lcOnboardingTaken).toBe(true));

  const retry = await screen.findByText('Try again');
  const ends = school.arrivals.filter(({ path }) => path.endsWith('/v1/persons/specific'));
  expect(ends).toHaveLength(1);
  school.planned.length = 0;
  fireEvent.press(retry);
  expect(await screen.findByText('Small talk')).toBeOnTheScreen();
});

test('a student who learnt it elsewhere, and has a class, gets into it', async () => {
  const school = connectToSchool();
  Object.assign(school.world.prod.students[0], { lfa: true, lcOnboardingTaken: false });
  const [{ id: classId }] = classesAt(openSlot(school.now()));
  school.world.prod.liveClasses.bookings.set(1001, { classId, bookedAt: school.now() - 20_000 });
  await openApp({ as: 'maria', school });
  expect(await screen.findByText('Join the class')).toBeOnTheScreen();
});

test('a kind of teacher that the app does not know takes nobody the home', async () => {
  const school = connectToSchool();
  Object.assign(school.world.prod.students[0], { preferredTeacherType: 'VISITING' });
  await openApp({ as: 'maria', school });
  expect(await screen.findByText('Choose your teacher')).toBeOnTheScreen();
});

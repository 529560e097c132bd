import { fireEvent, screen } from '@testing-library/react-native';
import { connectToSchool } from '../../../school/testing';
import { openApp } from '../../testing';

test('while it is unknown which lessons a student has, the section says so and asks again', async () => {
  const school = connectToSchool();
  school.plan({
    service: 'webapp',
    path: '/lp2-kravel-webapp/beta-testers',
    query: { feature: 'MINI_LESSON' },
    status: 503,
    times: Infinity,
  });
  await openApp({ as: 'maria', school });
  const tryAgain = await screen.findByText('Try again');
  school.planned.length = 0;
  fireEvent.press(tryAgain);
  expect(await screen.findByText('Unit 2 of 10')).toBeOnTheScreen();
  expect(await screen.findByText('PART 3', { exact: false })).toBeOnTheScreen();
});

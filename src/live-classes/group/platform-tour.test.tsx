import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { classesAt, openSlot } from '../../../school/classes/class-schedule';
import { connectToSchool } from '../../../school/testing';
import { navigationRef } from '../../navigation/links/navigationRef';
import { HomeRoute } from '../../navigation/routes';
import { openApp } from '../../testing';

// Enables the new class cards. They need a minimum app version, which comes from the local school's remote
// config.
jest.mock('../../config/version', () => ({ version: '9.0.0' }));
jest.mock('../../../packages/platform/remote-config', () =>
  jest.requireActual('../../../packages/platform/remote-config/index.web'),
);

const press = async (label: string) => fireEvent.press(await screen.findByLabelText(label));

/** Opens Maria's home, where the group classes are blocked until she has taken the tour. */
const openBlockedHome = async () => {
  const school = connectToSchool();
  // The next class changes every ten minutes. Starts right after a change, so that it stays the same during
  // the test.
  school.clockOffset = -(Date.now() % 600_000);
  const [{ title }] = classesAt(openSlot(school.now()));
  const maria = school.db.prod.students[0];
  Object.assign(maria, { enforcePlatformTour: true, showPlatformTourBanner: true });
  await openApp({ as: 'maria', school });
  await screen.findByLabelText(title);
  return { maria, title };
};

test.each([
  ['pressing one', press],
  [
    'going back from the tour',
    async () => {
      fireEvent.press(await screen.findByText('Start the tour'));
      await screen.findByText('Continue');
      act(() => navigationRef.goBack());
    },
  ],
])('%s opens the group classes if the server no longer blocks them', async (_what, takeStep) => {
  const { maria, title } = await openBlockedHome();
  Object.assign(maria, { enforcePlatformTour: false, showPlatformTourBanner: false });
  await takeStep(title);
  expect(await screen.findByText(title)).toBeOnTheScreen();
  expect(screen.queryByText('Start the tour')).toBeNull();
  // `cta-button` belongs to the invitation to the tour, which must close automatically.
  await waitFor(() => expect(screen.queryByTestId('cta-button')).not.toBeOnTheScreen());
});

test('on iOS, the tour opens only after the invitation has faded out', async () => {
  const { title } = await openBlockedHome();
  await press(title);
  fireEvent.press(await screen.findByTestId('cta-button'));
  expect(navigationRef.getCurrentRoute()?.name).not.toBe(HomeRoute.PLATFORM_TOUR);

  act(() => screen.UNSAFE_getAllByType(Modal).forEach(({ props }) => props.onDismiss?.()));
  expect(await screen.findByText('Continue')).toBeOnTheScreen();
});

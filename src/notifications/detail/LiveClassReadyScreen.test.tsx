import { screen, waitFor } from '@testing-library/react-native';
import { classesAt, openSlot } from '../../../school/classes/class-schedule';
import { connectToSchool } from '../../../school/testing';
import { liveClassesStateAtom } from '../../live-classes/state/cells';
import { NotificationsRoute, RootRoute } from '../../navigation/routes';
import { openApp } from '../../testing';

test('a class whose push came before the next look at the list has its meeting before the press', async () => {
  const school = connectToSchool();
  school.clockOffset = -(Date.now() % 600_000);
  const { liveClasses, notifications } = school.world.prod;
  const [{ id }] = classesAt(openSlot(school.now()));
  liveClasses.bookings.set(1001, { classId: id, bookedAt: school.now() });
  const { cells, go } = await openApp({ as: 'maria', school });
  const held = () =>
    cells.get(liveClassesStateAtom)?.state.liveClasses?.find((one) => one.id === id);
  await waitFor(() => expect(held()?.liveClassStatus).toBe('SIGNED_UP'), { timeout: 8000 });

  school.clockOffset += 20_000;
  const push = notifications.find(({ type }) => type === 'LiveClassNotification')!;
  Object.assign(push, { personId: 1001, liveClassScheduleId: id });
  await go([RootRoute.NOTIFICATION, NotificationsRoute.NOTIFICATION_SELECTOR], {
    notificationId: push.id,
  });
  await screen.findByText('Join the class');
  // The list by itself looks every ten seconds.
  await waitFor(() => expect(held()?.classroomUrl).toBeTruthy(), { timeout: 4000 });
});

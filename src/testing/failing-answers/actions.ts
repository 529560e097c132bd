import type { School } from '../../../school/school';
import { isPassword } from '../../../school/tokens';
import {
  LiveClassesRoute,
  PrivateClassRoute,
  ProfileRoute,
  RootRoute,
  TabRoute,
} from '../../navigation/routes';
import { all, open, press, setClock, write, type Line } from './visit';

const profile = (name: string) => open([TabRoute.PROFILE_STACK, name]);
const maria = (school: School) => school.world.prod.students[0];

/** What students do. */
export const actions: Record<string, Line> = {
  'deleting a notification': {
    prepare: ({ world }) => {
      const { notifications } = world.prod;
      notifications.splice(0, notifications.length, ...notifications.filter(({ id }) => id < 5005));
    },
    reach: all(open([TabRoute.NOTIFICATIONS]), press(/^Live classes/)),
    step: press('Delete'),
    works: ({ world }) => world.prod.notifications.some((one) => one.id === 5004 && one.deleteFlag),
  },
  'a message to the tutor': {
    reach: open([RootRoute.CHAT_BOT]),
    step: all(write('Write in English', 'My brother work in a bank'), press('Send')),
    works: /My brother works/,
    done: ({ world }) =>
      world.prod.talks
        .get(1001)!
        .messages.filter((one) => /brother work in/.test(JSON.stringify(one))).length,
  },
  'signing up for a class': {
    // The sign-up is closed for three minutes of every ten.
    prepare: () => setClock(Math.floor(Date.now() / 600_000) * 600_000 + 60_000),
    reach: press('Sign up'),
    step: press('Confirm'),
    works: /We're finding your teacher/,
    done: ({ world }) => world.prod.liveClasses.bookings.size,
  },
  'choosing a topic': {
    prepare: ({ world }) => world.prod.privateClasses.selectedTracks.delete(1001),
    reach: all(open([RootRoute.PRIVATE_CLASSES, PrivateClassRoute.HOME]), press(/Travel talk/)),
    step: press('Choose this topic'),
    works: 'Go to my classes',
    done: ({ world }) => Number(world.prod.privateClasses.selectedTracks.has(1001)),
  },
  'saving the profile': {
    reach: all(profile(ProfileRoute.EDIT_PROFILE), write('First name', 'Marisa')),
    step: press('Save'),
    works: 'Marisa Lopez',
    done: (school) => Number(maria(school).firstName === 'Marisa'),
  },
  'a new password': {
    reach: all(
      profile(ProfileRoute.CHANGE_PASSWORD),
      write('Current password', 'secret'),
      write('New password', 'better1'),
      write('Repeat the new password', 'better1'),
    ),
    step: press('Save'),
    works: (school) => isPassword('better1', maria(school).passwordHash),
  },
  'the kind of teacher': {
    reach: all(
      open([RootRoute.LIVE_CLASSES, LiveClassesRoute.SET_TEACHER_TYPE]),
      press(/^Bilingual teacher/),
      press(/^Cancel the class/),
    ),
    step: press('Save'),
    works: (school) => maria(school).preferredTeacherType === 'BILINGUAL',
  },
};

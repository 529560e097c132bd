import type { School } from '../../../school/school';
import { isPassword } from '../../../school/tokens';
import {
  LiveClassesRoute,
  PrivateClassRoute,
  ProfileRoute,
  ProgressRoute,
  RootRoute,
  TabRoute,
} from '../../navigation/routes';
import {
  all,
  open,
  press,
  see,
  setClock,
  whileClassesAreOpen,
  write,
  type Line,
  type Step,
} from './visit';

const profile = (name: string) => open([TabRoute.PROFILE_STACK, name]);
const maria = (school: School) => school.world.prod.students[0];

const chooseTour = all(
  press('Book a tour'),
  press(/^(.*-feira|Sábado|Domingo) \d+$/),
  press(/^\d\d:20$/),
);

/** The screen writes the rating into the record that it was given. */
const readTeacherAnswer: Step = (app) =>
  open([TabRoute.PROGRESS_STACK, ProgressRoute.TEACHER_FEEDBACK], {
    item: {
      requestId: 1,
      requestDate: new Date(),
      requestType: 'Ask a Teacher',
      text: 'What does "to hang out" mean?',
      studentId: 1001,
      levelNumber: 2,
      response: {
        id: 7012,
        text: 'To spend time',
        teacherId: 1900,
        teacherName: 'Tessa Moore',
      },
    },
  })(app);
const isAnswerRated = ({ arrivals }: School) =>
  arrivals.some(({ path }) => path.includes('/feedback/rate/'));

/** What was written is still there. */
const sendAgain = all(press('Try again'), press('Send'));
/** Such pages of a lesson have the ways to get help. */
const beginWithText = ({ world }: School) => world.prod.contents.set(2023, '12/5');
const countArrivals =
  (end: string) =>
  ({ arrivals }: School) =>
    arrivals.filter(({ path }) => path.endsWith(end)).length;
const countQuestions = countArrivals('/feedback/request/save');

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
  "agreeing to the tutor's terms": {
    prepare: (school) => {
      maria(school).hasSeenCopilotOnboarding = false;
    },
    // They come after a film, or in its place when that doesn't.
    reach: all(open([RootRoute.CHAT_BOT]), see('I agree')),
    step: press('I agree'),
    works: (school) => !!maria(school).hasSeenCopilotOnboarding,
  },
  "the tutor's hints": {
    reach: open([RootRoute.CHAT_BOT]),
    // The bulb stays, and asks again.
    spared: /^/,
    step: press('You could say'),
    works: (school) => countArrivals('/chat/hints')(school) > 0,
  },
  "a translation of the tutor's answer": {
    prepare: (school) => {
      maria(school).preferredLang = 'pt';
    },
    // The button stays.
    spared: /^/,
    reach: open([RootRoute.CHAT_BOT]),
    step: press('Translate'),
    works: /"obrigado"/,
  },
  "hearing the tutor's answer": {
    // The button is back, and asks again.
    spared: /^/,
    reach: open([RootRoute.CHAT_BOT]),
    step: press('Listen'),
    works: 'Stop',
  },
  "rating the tutor's answer": {
    // The answer is without its mark, and can be rated again.
    spared: /^/,
    reach: open([RootRoute.CHAT_BOT]),
    step: all(press('Rate this answer'), press('Good answer')),
    works: (school) => countArrivals('/chat/feedback')(school) > 0,
  },
  'a question to the teachers': {
    reach: all(profile(ProfileRoute.ASK_A_TEACHER), write('Ask a teacher', 'Why "an hour"?')),
    step: press('Send'),
    again: sendAgain,
    works: 'Thank you for your question!',
    done: countQuestions,
  },
  'a question about a lesson': {
    prepare: beginWithText,
    reach: all(press(/Part 3/), press('Ask a teacher'), write('Ask a teacher', 'Why "an hour"?')),
    step: press('Send'),
    again: sendAgain,
    works: 'Thank you for your question!',
    done: countQuestions,
  },
  'a report of a problem': {
    prepare: beginWithText,
    reach: all(press(/Part 3/), press('Report a problem'), write('Report a problem', 'No sound')),
    step: press('Send'),
    again: sendAgain,
    works: /^Thank you! We'll look/,
    done: countArrivals('/lesson-errors'),
  },
  'signing up for a class': {
    prepare: whileClassesAreOpen,
    reach: press('Sign up'),
    step: press('Confirm'),
    works: /We're finding your teacher/,
    done: ({ world }) => world.prod.liveClasses.bookings.size,
  },
  'signing up for a private class': {
    prepare: whileClassesAreOpen,
    reach: all(press('Sign up', 0), press(/^Tell a short story/)),
    step: press('Request class'),
    works: /We're finding your teacher/,
    done: ({ world }) => world.prod.liveClasses.bookings.size,
  },
  'booking a platform tour': {
    // The card offers to book as long as nothing is booked.
    says: 'Book a tour',
    prepare: () => setClock(new Date().setUTCHours(12, 5)),
    reach: all(
      press('Start the tour'),
      press('Continue'),
      press('Português'),
      press('Continue'),
      chooseTour,
    ),
    step: press('Book a tour'),
    again: all(chooseTour, press('Book a tour')),
    works: ({ world }) => world.prod.tourReservations.size > 0,
  },
  'the survey of a class': {
    prepare: ({ world }) => {
      for (const one of world.prod.notifications)
        Object.assign(one, { points: undefined, badges: undefined });
    },
    reach: all(
      open([TabRoute.NOTIFICATIONS]),
      press(/How was your class\?/),
      press("I didn't like it"),
      press('Yes'),
      press('It was too easy'),
    ),
    step: press('Send'),
    works: ({ arrivals }) => arrivals.some(({ path }) => path.includes('/survey/answers/')),
  },
  "a rating of a teacher's answer": {
    reach: readTeacherAnswer,
    // Its buttons stay.
    says: 'This helped me',
    step: press('This helped me'),
    works: isAnswerRated,
  },
  'a bad rating': {
    reach: readTeacherAnswer,
    step: press("This didn't help me"),
    works: 'It came late',
  },
  'the reasons for a bad rating': {
    reach: all(readTeacherAnswer, press("This didn't help me"), press('It came late')),
    // Its buttons stay.
    says: "This didn't help me",
    step: press('Send'),
    // What has arrived isn't asked for again.
    again: press("This didn't help me"),
    works: isAnswerRated,
  },
  'an opinion about the app': {
    reach: all(
      profile(ProfileRoute.PROFILE),
      press('Feedback on the app'),
      write('Tell us more', 'More songs'),
    ),
    step: press('SEND'),
    works: ({ world }) => world.prod.appOpinions.length > 0,
    done: ({ world }) => world.prod.appOpinions.length,
  },
  'a forgotten password': {
    // Its form stays as it was.
    spared: /^/,
    as: null,
    reach: press(/forgot your password/i),
    step: write('Email', 'maria@students.example'),
    works: /^Thank you!/,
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

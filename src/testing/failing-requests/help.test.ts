import type { School } from '../../../school/school';
import { ProfileRoute, ProgressRoute, RootRoute, TabRoute } from '../../navigation/routes';
import { testLines } from './table';
import { all, open, press, see, write, type Step } from './visit';

const maria = (school: School) => school.world.prod.students[0];

/** Creates a new answer each time, because the screen stores the rating in it. */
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

/** The text is still in the field after a failure. */
const sendAgain = all(press('Try again'), press('Send'));
/** Starts the lesson with a text slide, which has the buttons for help. */
const beginWithText = ({ world }: School) => world.prod.contents.set(2023, '12/5');
const countArrivals =
  (end: string) =>
  ({ arrivals }: School) =>
    arrivals.filter(({ path }) => path.endsWith(end)).length;
const countQuestions = countArrivals('/feedback/request/save');

const countSpoken = ({ world }: School) =>
  world.prod.talks.get(1001)!.messages.filter((one) => one.audio_url).length;

/** Messages to the tutor and to teachers. */
testLines(
  {
    'a message to the tutor': {
      reach: open([RootRoute.CHAT_BOT]),
      step: all(write('Write in English', 'My brother work in a bank'), press('Send')),
      works: /My brother works/,
      done: ({ world }) =>
        world.prod.talks
          .get(1001)!
          .messages.filter((one) => /brother work in/.test(JSON.stringify(one))).length,
    },
    'a spoken message to the tutor': {
      reach: all(open([RootRoute.CHAT_BOT]), press('Speak')),
      step: press('Send the recording'),
      works: (school) => countSpoken(school) > 0,
      done: countSpoken,
    },
    "agreeing to the tutor's terms": {
      prepare: (school) => {
        maria(school).hasSeenCopilotOnboarding = false;
      },
      // The terms appear after a film, or immediately if the film fails to load.
      reach: all(open([RootRoute.CHAT_BOT]), see('I agree')),
      step: press('I agree'),
      works: (school) => !!maria(school).hasSeenCopilotOnboarding,
    },
    "the tutor's hints": {
      reach: open([RootRoute.CHAT_BOT]),
      step: press('You could say'),
      works: (school) => countArrivals('/chat/hints')(school) > 0,
    },
    "a translation of the tutor's answer": {
      prepare: (school) => {
        maria(school).preferredLang = 'pt';
      },
      reach: open([RootRoute.CHAT_BOT]),
      step: press('Translate'),
      works: /"obrigado"/,
    },
    "hearing the tutor's answer": {
      reach: open([RootRoute.CHAT_BOT]),
      step: press('Listen'),
      works: 'Stop',
    },
    "rating the tutor's answer": {
      reach: open([RootRoute.CHAT_BOT]),
      step: all(press('Rate this answer'), press('Good answer')),
      works: (school) => countArrivals('/chat/feedback')(school) > 0,
    },
    "what was wrong with the tutor's answer": {
      reach: all(
        open([RootRoute.CHAT_BOT]),
        press('Rate this answer'),
        press('Bad answer'),
        write('Tell us more', 'It is in May'),
      ),
      step: press('Send'),
      // The text is still in the field after a failure.
      again: all(press('Rate this answer'), press('Bad answer'), press('Send')),
      works: ({ arrivals }) => arrivals.some(({ body }) => /in May/.test(JSON.stringify(body))),
    },
    'a question to the teachers': {
      reach: all(
        open([TabRoute.PROFILE_STACK, ProfileRoute.ASK_A_TEACHER]),
        write('Ask a teacher', 'Why "an hour"?'),
      ),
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
    "a rating of a teacher's answer": {
      reach: readTeacherAnswer,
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
      step: press('Send'),
      // The app doesn't ask for the saved reasons again.
      again: press("This didn't help me"),
      works: isAnswerRated,
    },
  },
  ['no response'],
);

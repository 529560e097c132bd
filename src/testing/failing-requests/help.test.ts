import type { School } from '../../../school/school';
import { ProfileRoute, ProgressRoute, RootRoute, TabRoute } from '../../navigation/routes';
import { testLines } from './table';
import { sequence, open, press, see, write, type Step } from './visit';

const maria = (school: School) => school.db.prod.students[0];

/** Creates a new answer each time, because the screen stores the rating in it. */
const openTeacherAnswer: Step = (app) =>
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
const isAnswerRated = ({ requests }: School) =>
  requests.some(({ path }) => path.includes('/feedback/rate/'));

/** After a failure, the text is still in the field and only has to be sent. */
const sendAgain = sequence(press('Try again'), press('Send'));
/** Starts the lesson with a text slide, which has the buttons for help. */
const beginWithText = ({ db }: School) => db.prod.lessonOverrides.set(2023, '12/5');
const countRequests =
  (end: string) =>
  ({ requests }: School) =>
    requests.filter(({ path }) => path.endsWith(end)).length;
const countQuestions = countRequests('/feedback/request/save');

const countSpoken = ({ db }: School) =>
  db.prod.conversations.get(1001)!.messages.filter((one) => one.audio_url).length;

/** Messages to the tutor and to teachers. */
testLines(
  {
    'a message to the tutor': {
      reach: open([RootRoute.CHAT_BOT]),
      step: sequence(write('Write in English', 'My brother work in a bank'), press('Send')),
      works: /My brother works/,
      countEffects: ({ db }) =>
        db.prod.conversations
          .get(1001)!
          .messages.filter((one) => /brother work in/.test(JSON.stringify(one))).length,
    },
    'a spoken message to the tutor': {
      reach: sequence(open([RootRoute.CHAT_BOT]), press('Speak')),
      step: press('Send the recording'),
      works: (school) => countSpoken(school) > 0,
      countEffects: countSpoken,
    },
    "agreeing to the tutor's terms": {
      prepare: (school) => {
        maria(school).hasSeenCopilotOnboarding = false;
      },
      // The terms appear after a film, or immediately if the film fails to load.
      reach: sequence(open([RootRoute.CHAT_BOT]), see('I agree')),
      step: press('I agree'),
      works: (school) => !!maria(school).hasSeenCopilotOnboarding,
    },
    "the tutor's hints": {
      reach: open([RootRoute.CHAT_BOT]),
      step: press('You could say'),
      works: (school) => countRequests('/chat/hints')(school) > 0,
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
      step: sequence(press('Rate this answer'), press('Good answer')),
      works: (school) => countRequests('/chat/feedback')(school) > 0,
    },
    "what was wrong with the tutor's answer": {
      reach: sequence(
        open([RootRoute.CHAT_BOT]),
        press('Rate this answer'),
        press('Bad answer'),
        write('Tell us more', 'It is in May'),
      ),
      step: press('Send'),
      // After a failure, the text is still in the field and only has to be sent.
      again: sequence(press('Rate this answer'), press('Bad answer'), press('Send')),
      works: ({ requests }) => requests.some(({ body }) => /in May/.test(JSON.stringify(body))),
    },
    'a question to the teachers': {
      reach: sequence(
        open([TabRoute.PROFILE_STACK, ProfileRoute.ASK_A_TEACHER]),
        write('Ask a teacher', 'Why "an hour"?'),
      ),
      step: press('Send'),
      again: sendAgain,
      works: 'Thank you for your question!',
      countEffects: countQuestions,
    },
    'a question about a lesson': {
      prepare: beginWithText,
      reach: sequence(
        press(/Part 3/),
        press('Ask a teacher'),
        write('Ask a teacher', 'Why "an hour"?'),
      ),
      step: press('Send'),
      again: sendAgain,
      works: 'Thank you for your question!',
      countEffects: countQuestions,
    },
    'a report of a problem': {
      prepare: beginWithText,
      reach: sequence(
        press(/Part 3/),
        press('Report a problem'),
        write('Report a problem', 'No sound'),
      ),
      step: press('Send'),
      again: sendAgain,
      works: /^Thank you! We'll look/,
      countEffects: countRequests('/lesson-errors'),
    },
    "a rating of a teacher's answer": {
      reach: openTeacherAnswer,
      step: press('This helped me'),
      works: isAnswerRated,
    },
    'a bad rating': {
      reach: openTeacherAnswer,
      step: press("This didn't help me"),
      works: 'It came late',
    },
    'the reasons for a bad rating': {
      reach: sequence(openTeacherAnswer, press("This didn't help me"), press('It came late')),
      step: press('Send'),
      // If only the rating fails, the reasons are already saved, and the student just presses the thumb
      // again.
      again: press("This didn't help me"),
      works: isAnswerRated,
    },
  },
  ['no response'],
);

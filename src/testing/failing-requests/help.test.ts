import type { School } from '../../../school/school';
import { ProfileRoute, ProgressRoute, RootRoute, TabRoute } from '../../navigation/routes';
import { testLines } from './table';
import { open, press, see, sequence, write, type Step } from './visit';

const maria = (school: School) => school.db.prod.students[0];

/** Creates a new answer for each test, because the screen stores the student's rating in the object. */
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

/** After a failure, the student's text is still in the field, so it isn't typed again. */
const sendAgain = sequence(press('Try again'), press('Send'));
/** Makes the lesson begin with a text slide, which has the buttons "Ask a teacher" and "Report a problem". */
const beginWithText = ({ db }: School) => db.prod.lessonOverrides.set(2023, '12/5');
const countRequests =
  (end: string) =>
  ({ requests }: School) =>
    requests.filter(({ path }) => path.endsWith(end)).length;
const countQuestions = countRequests('/feedback/request/save');

const countSpoken = ({ db }: School) =>
  db.prod.conversations.get(1001)!.messages.filter((one) => one.audio_url).length;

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
      // Waits for the terms, which appear after an introductory video. If the video fails to load, they
      // appear immediately.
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
      // After a failure, the student's text is still in the field, so it isn't typed again.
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
      // The server may have saved the reasons, but not the rating. Then the student only has to repeat the
      // rating.
      again: press("This didn't help me"),
      works: isAnswerRated,
    },
  },
  ['no response'],
);

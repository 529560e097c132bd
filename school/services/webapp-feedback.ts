import type { Hono } from 'hono';
import { messagesIn } from '../messages';
import { surveyFor } from '../seed/surveys';
import { classCriteria } from '../seed/teacher-feedback';
import { httpError, studentOf, type Ctx, type Env } from '../service';
import type { Student } from '../database';

/**
 * Rejects requests without a token. The service itself accepts them below `/feedback/request`, because people
 * without an account can ask questions there.
 */
const requireCaller = (c: Ctx) => {
  if (!c.get('caller')) throw httpError(401, 'Sign in first');
};

const requestOf = (c: Ctx, responseId: string) => {
  const found = c
    .get('db')
    .feedbackRequests.find(({ response }) => `${response?.id}` === responseId);
  if (!found?.response) throw httpError(404, 'No such feedback');
  studentOf(c, found.studentId);
  return found.response;
};

const sessionOf = (c: Ctx, student: Student) => {
  const found = c
    .get('db')
    .liveClasses.sessions.find(({ id }) => `${id}` === c.req.param('session'));
  if (found?.studentId !== student.id) throw httpError(404, 'No such class');
  return found;
};

type Answer = { profileQuestionId: number; profileQuestionOptionId: number };

/** Throws unless all answers belong to the survey. */
const checkAnswers = (name: string, answers: unknown) => {
  const questions = surveyFor(name, 'en')!;
  const isAnswer = ({ profileQuestionId, profileQuestionOptionId }: Answer) =>
    questions.some(
      ({ id, options }) =>
        id === profileQuestionId && options.some((one) => one.id === profileQuestionOptionId),
    );
  if (!Array.isArray(answers) || !answers.length || !answers.every(isAnswer)) {
    throw httpError(400, 'That answers nothing');
  }
};

/** Adds the routes for students' opinions on classes, and for teachers' feedback to students. */
export const addFeedback = (webapp: Hono<Env>) => {
  webapp.get('/survey/details/:person/:session', (c) => {
    const student = studentOf(c, c.req.param('person'));
    const { className, format, teacherName } = sessionOf(c, student);
    const texts = messagesIn(student.preferredLang);
    return c.json({ className, format: texts[`school.classFormat.${format}`], teacherName });
  });

  webapp.get('/survey/questions/:person/:name', (c) => {
    const { preferredLang } = studentOf(c, c.req.param('person'));
    const questions = surveyFor(c.req.param('name'), preferredLang);
    return c.json(questions ? [{ questions }] : []);
  });

  webapp.post('/survey/answers/:person/:session', async (c) => {
    const student = studentOf(c, c.req.param('person'));
    sessionOf(c, student);
    checkAnswers('LIVE_CLASS_SURVEY_NEW', await c.req.json());
    return c.json({ saved: true });
  });

  webapp.post('/survey/teacherFeedback/answers/:person/:response', async (c) => {
    studentOf(c, c.req.param('person'));
    requestOf(c, c.req.param('response'));
    checkAnswers('AAT_WF_SURVEY', await c.req.json());
    return c.json({ saved: true });
  });

  webapp.get('/feedback/request/:person/:page/:size', (c) => {
    requireCaller(c);
    const student = studentOf(c, c.req.param('person'));
    const [page, size] = [Number(c.req.param('page')), Number(c.req.param('size'))];
    const all = c.get('db').feedbackRequests.filter((one) => one.studentId === student.id);
    return c.json({ feedbackRequests: all.slice((page - 1) * size, page * size) });
  });

  webapp.post('/feedback/rate/:response/:rating{[1-5]}', (c) => {
    requestOf(c, c.req.param('response')).rating = Number(c.req.param('rating'));
    return c.text('RATED');
  });

  webapp.get('/liveclassfeedbacks/:response', (c) => {
    const { id, text } = requestOf(c, c.req.param('response'));
    return c.json({ teacherFeedback: text, ...classCriteria.get(id) });
  });
};

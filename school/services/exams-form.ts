import type { Hono } from 'hono';
import type { Choice } from '../pages/choice-practice';
import { examForm, examFrame, examResult } from '../pages/exam-page';
import { messagesIn } from '../messages';
import { httpError, type Ctx, type Env } from '../service';
import { verifyToken } from '../tokens';
import type { Student } from '../database';

export const textsFor = (c: Ctx) => {
  const texts = messagesIn(c.req.query('lang') ?? 'en');
  return (key: string, values: Record<string, string | number> = {}) =>
    Object.entries(values).reduce(
      (text, [name, value]) => text.replace(`\${${name}}`, `${value}`),
      texts[`examPage.${key}`],
    );
};

const studentIn = (c: Ctx) => {
  const claims = verifyToken(c.req.query('token') ?? '', c.get('school').now());
  const student = c.get('db').students.find(({ id }) => id === claims?.PERSON_ID);
  if (!student) throw httpError(401, 'Sign in first');
  return student;
};

type Exam = {
  name: string;
  questions: (c: Ctx, student: Student) => Choice[];
  /** The student's result, or undefined while the student can still take the exam. */
  result: (c: Ctx, student: Student) => ReturnType<typeof examResult> | undefined;
  take: (c: Ctx, student: Student, gradedAnswers: boolean[]) => ReturnType<typeof examResult>;
};

/** Adds an exam: a page with questions, and the route that grades the answers. */
export const addExam = (
  exams: Hono<Env>,
  path: string,
  { name, questions, result, take }: Exam,
) => {
  exams.get(path, (c) => {
    const t = textsFor(c);
    const student = studentIn(c);
    const form = () =>
      examForm({
        heading: t(`${name}.heading`),
        introduction: t(`${name}.introduction`),
        questions: questions(c, student),
        texts: {
          previous: t('previous'),
          last: t('last'),
          submit: t('submit'),
          failed: t('failed'),
        },
      });
    return c.html(
      examFrame({
        language: c.req.query('lang') ?? 'en',
        title: t(`${name}.heading`),
        children: result(c, student) ?? form(),
      }),
    );
  });
  exams.post(path, async (c) => {
    const student = studentIn(c);
    // Never grades a finished exam again, because the page repeats the request if a response gets lost.
    const known = result(c, student);
    if (known) return c.html(known);
    const answers = await c.req.formData();
    const gradedAnswers = questions(c, student).map(
      ([, right], index) => answers.get(`${index}`) === right,
    );
    return c.html(take(c, student, gradedAnswers));
  });
};

import { Hono } from 'hono';
import { html } from 'hono/html';
import { LevelTestType } from '@talkvane/shared-types';
import type { Choice } from '../pages/choice-practice';
import { examForm, examFrame, examResult } from '../pages/exam-page';
import { messagesIn } from '../messages';
import { levels } from '../seed/courses';
import { examQuestions } from '../seed/exam-questions';
import { refusal, type Ctx, type Env } from '../service';
import { readToken } from '../tokens';
import type { Student } from '../world';

/** Exams are pages for the app's web view; the address holds the student's token. */
export const exams = new Hono<Env>();

const PASS_PERCENT = 60;

const textsFor = (c: Ctx) => {
  const texts = messagesIn(c.req.query('lang') ?? 'en');
  return (key: string, values: Record<string, string | number> = {}) =>
    Object.entries(values).reduce(
      (text, [name, value]) => text.replace(`\${${name}}`, `${value}`),
      texts[`examPage.${key}`],
    );
};

const studentIn = (c: Ctx) => {
  const claims = readToken(c.req.query('token') ?? '', c.get('school').now());
  const student = c.get('world').students.find(({ id }) => id === claims?.PERSON_ID);
  if (!student) throw refusal(401, 'Sign in first');
  return student;
};

type Exam = {
  name: string;
  questions: (c: Ctx, student: Student) => Choice[];
  /** Undefined while the student has it before them. */
  result: (c: Ctx, student: Student) => ReturnType<typeof examResult> | undefined;
  take: (c: Ctx, student: Student, rights: boolean[]) => ReturnType<typeof examResult>;
};

const addExam = (path: string, { name, questions, result, take }: Exam) => {
  exams.get(path, (c) => {
    const t = textsFor(c);
    const student = studentIn(c);
    const form = () =>
      examForm({
        heading: t(`${name}.heading`),
        introduction: t(`${name}.introduction`),
        questions: questions(c, student),
        texts: { submit: t('submit'), incomplete: t('incomplete'), failed: t('failed') },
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
    const answers = await c.req.formData();
    const rights = questions(c, student).map(
      ([, right], index) => answers.get(`${index}`) === right,
    );
    return c.html(take(c, student, rights));
  });
};

const percentOf = (rights: boolean[]) =>
  Math.round((100 * rights.filter(Boolean).length) / rights.length);

/** Two questions from each of the first levels: the first level with a mistake is the student's. */
const PLACEMENT_LEVELS = 5;

const placed = (c: Ctx, { levelNum }: Student) => {
  const t = textsFor(c);
  return examResult({
    heading: t('placement.result', { level: levelNum }),
    text: t('placement.resultText'),
    ways: [{ text: t('continue'), href: '/placementQuiz' }],
  });
};

addExam('/placement-quiz', {
  name: 'placement',
  questions: () => examQuestions.slice(0, PLACEMENT_LEVELS).flatMap((level) => level.slice(0, 2)),
  result: (c, student) => (student.vtPlacementTestTaken ? placed(c, student) : undefined),
  take: (c, student, rights) => {
    if (!student.vtPlacementTestTaken) {
      const mistake = rights.indexOf(false);
      student.levelNum = 1 + (mistake < 0 ? PLACEMENT_LEVELS : Math.floor(mistake / 2));
      student.vtPlacementTestTaken = true;
    }
    return placed(c, student);
  },
});

/** Keeps the last result of a test, and how often it was tried. */
const record = (
  c: Ctx,
  student: Student,
  testType: LevelTestType,
  levelNum: number,
  score: number,
) => {
  const { levelTests } = c.get('world');
  const earlier = levelTests.find(
    (one) => one.personId === student.id && one.testType === testType && one.levelNum === levelNum,
  );
  const isPassed = score >= PASS_PERCENT;
  const latest = {
    personId: student.id,
    levelNum,
    testType,
    testScorePercentage: score,
    attempt: (earlier?.attempt ?? 0) + 1,
    status: isPassed ? ('PASSED' as const) : ('FAILED' as const),
    lastUpdatedDate: new Date(c.get('school').now()).toISOString(),
  };
  if (earlier) Object.assign(earlier, latest);
  else levelTests.push(latest);
  return isPassed;
};

const levelIn = (c: Ctx) => {
  const levelNum = Number(c.req.query('levelNum'));
  if (!levels[levelNum - 1]) throw refusal(404, 'There is no such level');
  return levelNum;
};

const endResult = (c: Ctx, levelNum: number, score: number, isPassed: boolean) => {
  const t = textsFor(c);
  const amount = c.req.query('referralBonusAmount');
  const done = '/mobileSuccess?finished=true';
  if (!isPassed) {
    return examResult({
      heading: t('notPassed', { score }),
      text: t('notPassedText'),
      ways: [{ text: t('back'), href: done }],
    });
  }
  const invitation = {
    text: amount ? t('inviteFor', { amount }) : t('invite'),
    href: `${done}&examPassed&goToReferral`,
  };
  return examResult({
    heading: t('passed', { score }),
    text: t('end.passedText', { level: levelNum }),
    ways: [
      { text: t('certificate'), href: `${done}&examPassed` },
      ...(c.req.query('isReferralEligible') === 'true' ? [invitation] : []),
    ],
  });
};

addExam('/level-exam', {
  name: 'end',
  questions: (c) => examQuestions[levelIn(c) - 1],
  result: (c, student) => {
    const levelNum = levelIn(c);
    const passed = c
      .get('world')
      .levelTests.find(
        (one) =>
          one.personId === student.id &&
          one.testType === LevelTestType.END_OF_LEVEL &&
          one.levelNum === levelNum &&
          one.status === 'PASSED',
      );
    return passed && endResult(c, levelNum, passed.testScorePercentage, true);
  },
  take: (c, student, rights) => {
    const levelNum = levelIn(c);
    if (levelNum !== student.levelNum) throw refusal(403, 'That is not your level');
    const score = percentOf(rights);
    const isPassed = record(c, student, LevelTestType.END_OF_LEVEL, levelNum, score);
    if (isPassed) {
      student.certificates[levelNum] = new Date(c.get('school').now()).toISOString().slice(0, 10);
      student.levelNum = Math.min(levelNum + 1, levels.length);
    }
    return endResult(c, levelNum, score, isPassed);
  },
});

addExam('/mid-level-exam', {
  name: 'middle',
  questions: (c) => examQuestions[levelIn(c) - 1].slice(0, 3),
  result: () => undefined,
  take: (c, student, rights) => {
    const t = textsFor(c);
    const score = percentOf(rights);
    const isPassed = record(c, student, LevelTestType.MID_LEVEL, levelIn(c), score);
    return examResult({
      heading: t(isPassed ? 'passed' : 'notPassed', { score }),
      text: t(isPassed ? 'middle.passedText' : 'notPassedText'),
      ways: [{ text: t('continue'), href: '/midLevelExam' }],
    });
  },
});

/** The app closes the exam as soon as it sees one of these addresses. */
for (const end of ['/placementQuiz', '/mobileSuccess', '/midLevelExam']) {
  exams.get(end, (c) =>
    c.html(
      examFrame({ language: 'en', title: 'Talkvane', children: html`<p class="result">…</p>` }),
    ),
  );
}

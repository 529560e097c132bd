import { Hono } from 'hono';
import { html } from 'hono/html';
import { examFrame, examResult } from '../pages/exam-page';
import { placedLevel } from '../progress';
import { examQuestions } from '../seed/exam-questions';
import type { Ctx, Env } from '../service';
import type { Student } from '../world';
import { addExam, textsFor } from './exams-form';
import { addLevelExams } from './exams-levels';

/** Exams are pages for the app's web view; the address holds the student's token. */
export const exams = new Hono<Env>();

const PLACEMENT_LEVELS = 5;

const placed = (c: Ctx, { levelNum }: Student) => {
  const t = textsFor(c);
  return examResult({
    medal: `${levelNum}`,
    heading: t('placement.result', { level: levelNum }),
    text: t('placement.resultText'),
    ways: [{ text: t('continue'), href: '/placementQuiz' }],
  });
};

addExam(exams, '/placement-quiz', {
  name: 'placement',
  questions: () => examQuestions.slice(0, PLACEMENT_LEVELS).flatMap((level) => level.slice(0, 2)),
  result: (c, student) => (student.vtPlacementTestTaken ? placed(c, student) : undefined),
  take: (c, student, rights) => {
    student.levelNum = placedLevel(rights);
    student.vtPlacementTestTaken = true;
    return placed(c, student);
  },
});

addLevelExams(exams);

/** The app closes the exam as soon as it sees one of these addresses. */
for (const end of ['/placementQuiz', '/mobileSuccess', '/midLevelExam']) {
  exams.get(end, (c) =>
    c.html(
      examFrame({ language: 'en', title: 'Talkvane', children: html`<p class="result">…</p>` }),
    ),
  );
}

import { Hono } from 'hono';
import { html } from 'hono/html';
import { examFrame, examResult } from '../pages/exam-page';
import { startingLevel } from '../progress';
import { examQuestions } from '../seed/exam-questions';
import type { Ctx, Env } from '../service';
import type { Student } from '../database';
import { addExam, textsFor } from './exams-form';
import { addLevelExams } from './exams-levels';

/** Exam pages for the app's web view. Their URL contains the student's token. */
export const exams = new Hono<Env>();

const PLACEMENT_LEVELS = 5;

const placementResult = (c: Ctx, { levelNum }: Student) => {
  const t = textsFor(c);
  return examResult({
    medal: `${levelNum}`,
    heading: t('placement.result', { level: levelNum }),
    text: t('placement.resultText'),
    links: [{ text: t('continue'), href: '/placementQuiz' }],
  });
};

addExam(exams, '/placement-quiz', {
  name: 'placement',
  questions: () => examQuestions.slice(0, PLACEMENT_LEVELS).flatMap((level) => level.slice(0, 2)),
  result: (c, student) => (student.vtPlacementTestTaken ? placementResult(c, student) : undefined),
  take: (c, student, gradedAnswers) => {
    student.levelNum = startingLevel(gradedAnswers);
    student.vtPlacementTestTaken = true;
    return placementResult(c, student);
  },
});

addLevelExams(exams);

/** The app closes the exam when the web view opens one of these URLs. */
for (const end of ['/placementQuiz', '/mobileSuccess', '/midLevelExam']) {
  exams.get(end, (c) =>
    c.html(
      examFrame({ language: 'en', title: 'Talkvane', children: html`<p class="result">…</p>` }),
    ),
  );
}

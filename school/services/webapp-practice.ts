import type { Hono } from 'hono';
import { award, nothingMore } from '../game';
import { industryItems } from '../seed/industry';
import { refusal, studentOf, type Env } from '../service';

const COMPLETE = 2;

/** Where practice tells that it was begun (status 1) or finished (status 2). */
export const addPracticeReports = (webapp: Hono<Env>) => {
  webapp.put('/course/savepersoncourse', async (c) => {
    const { personId, statusId, timeOnTask, course } = await c.req.json();
    const student = studentOf(c, personId);
    if (!course?.id || ![1, COMPLETE].includes(statusId) || !(timeOnTask >= 0)) {
      throw refusal(400, 'That is no report');
    }
    const { practice } = c.get('world');
    const key = `${student.id}/${course.id}`;
    // What is finished stays finished, and brings points once.
    if (practice.get(key) === 'COMPLETE') return c.json(nothingMore());
    practice.set(key, statusId === COMPLETE ? 'COMPLETE' : 'ACTIVE');
    if (statusId !== COMPLETE) return c.json({});
    const isIndustry = industryItems.some(({ id }) => id === course.id);
    return c.json(
      award(
        c.get('world'),
        student,
        isIndustry ? 'COMPLETE_PRACTICE_INDUSTRY' : 'COMPLETE_PRACTICE',
      ),
    );
  });
};

import type { Hono } from 'hono';
import { levels } from '../seed/courses';
import { studentOf, type Env } from '../service';

/** Adds the route with the student's status in a level test. */
export const addExamStatus = (webapp: Hono<Env>) => {
  webapp.get('/leveltests', (c) => {
    const { contactId, levelTestType, levelId } = c.req.query();
    const { id } = studentOf(c, contactId);
    const level = levels.find((one) => one.id === levelId || `${one.levelNum}` === levelId);
    const test = c
      .get('db')
      .levelTests.find(
        (one) =>
          one.personId === id && one.testType === levelTestType && one.levelNum === level?.levelNum,
      );
    return c.json({ status: test?.status ?? 'NOT_TAKEN' });
  });
};

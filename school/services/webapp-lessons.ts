import type { Hono } from 'hono';
import { beginLesson, finishLesson, isMidLevelTestDue, placeOf } from '../progress';
import { midLevelInvitation, notify } from '../notify';
import { httpError, studentOf, type Ctx, type Env } from '../service';

const placeIn = (c: Ctx) => {
  const place = placeOf(Number(c.req.param('lesson')));
  if (!place) throw httpError(404, 'No such lesson');
  return place;
};
const studentIn = (c: Ctx) => studentOf(c, c.req.param('person'));

/** Adds the routes to which the app reports the start and the end of a lesson. */
export const addLessonReports = (webapp: Hono<Env>) => {
  webapp.put('/progress/init/lesson/:person/:lesson', (c) => {
    beginLesson(studentIn(c), placeIn(c));
    return c.json({ saved: true });
  });

  webapp.post('/progress/finalize/lesson/:person/:lesson', (c) =>
    c.json(finishLesson(c.get('world'), studentIn(c), placeIn(c))),
  );

  webapp.post('/course/assessment/:person/:lesson', async (c) => {
    const student = studentIn(c);
    const place = placeIn(c);
    if (place.lesson.type !== 'Unit Assessment') throw httpError(400, 'That is no assessment');
    const { questions } = await c.req.json();
    if (!Array.isArray(questions) || !questions.length) throw httpError(400, 'No answers');
    // This notification lets students who skip the mid-level test open it later.
    const { world, school } = c.var;
    const levelId = place.level.levelNum;
    if (isMidLevelTestDue(world, student, place) && !midLevelInvitation(world, student, levelId)) {
      notify(world, student, school.now(), 'midLevelTest', {
        type: 'MidLevelTestNotification',
        levelId,
      });
    }
    return c.json({ saved: true });
  });

  webapp.get('/course/assessment/:person/:lesson', (c) =>
    c.json({ showMidLevelTest: isMidLevelTestDue(c.get('world'), studentIn(c), placeIn(c)) }),
  );
};

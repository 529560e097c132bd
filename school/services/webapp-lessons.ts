import type { Hono } from 'hono';
import { finishLesson, isMidLevelTestDue, positionOf, startLesson } from '../progress';
import { midLevelInvitation, notify } from '../notify';
import { httpError, studentOf, type Ctx, type Env } from '../service';

const positionIn = (c: Ctx) => {
  const position = positionOf(Number(c.req.param('lesson')));
  if (!position) throw httpError(404, 'No such lesson');
  return position;
};
const studentIn = (c: Ctx) => studentOf(c, c.req.param('person'));

/** Adds the routes to which the app reports the start and the end of a lesson. */
export const addLessonReports = (webapp: Hono<Env>) => {
  webapp.put('/progress/init/lesson/:person/:lesson', (c) => {
    startLesson(studentIn(c), positionIn(c));
    return c.json({ saved: true });
  });

  webapp.post('/progress/finalize/lesson/:person/:lesson', (c) =>
    c.json(finishLesson(c.get('db'), studentIn(c), positionIn(c))),
  );

  webapp.post('/course/assessment/:person/:lesson', async (c) => {
    const student = studentIn(c);
    const position = positionIn(c);
    if (position.lesson.type !== 'Unit Assessment') throw httpError(400, 'That is no assessment');
    const { questions } = await c.req.json();
    if (!Array.isArray(questions) || !questions.length) throw httpError(400, 'No answers');
    // This notification lets students who skip the mid-level test open it later.
    const { db, school } = c.var;
    const levelId = position.level.levelNum;
    if (isMidLevelTestDue(db, student, position) && !midLevelInvitation(db, student, levelId)) {
      notify(db, student, school.now(), 'midLevelTest', {
        type: 'MidLevelTestNotification',
        levelId,
      });
    }
    return c.json({ saved: true });
  });

  webapp.get('/course/assessment/:person/:lesson', (c) =>
    c.json({ showMidLevelTest: isMidLevelTestDue(c.get('db'), studentIn(c), positionIn(c)) }),
  );
};

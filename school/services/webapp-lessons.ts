import type { Hono } from 'hono';
import { beginLesson, finishLesson, isMidLevelTestDue, placeOf } from '../progress';
import { midLevelInvitation, notify } from '../notify';
import { refusal, studentOf, type Ctx, type Env } from '../service';

const placeIn = (c: Ctx) => {
  const place = placeOf(Number(c.req.param('lesson')));
  if (!place) throw refusal(404, 'No such lesson');
  return place;
};
const studentIn = (c: Ctx) => studentOf(c, c.req.param('person'));

/** Where lessons tell of their start and their end. */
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
    if (place.lesson.type !== 'Unit Assessment') throw refusal(400, 'That is no assessment');
    const { questions } = await c.req.json();
    if (!Array.isArray(questions) || !questions.length) throw refusal(400, 'No answers');
    // Who has no time for the test now finds it among the notifications.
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

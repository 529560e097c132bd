import type { Hono } from 'hono';
import { refusal, studentOf, type Env } from '../service';

/** Where students left their lessons and practice items. */
export const addBookmarks = (webapp: Hono<Env>) => {
  webapp.get('/course/bookmarks', (c) => {
    const student = studentOf(c, c.req.query('personId'));
    const slide = c.get('world').bookmarks.get(`${student.id}/${c.req.query('courseId')}`);
    if (slide === undefined) throw refusal(404, 'No bookmark');
    return c.json({ slide });
  });

  // It stores by being asked for, which no cache may answer.
  webapp.get('/course/bookmark/:person/:course/:slide{\\d+}', (c) => {
    const student = studentOf(c, c.req.param('person'));
    const { course, slide } = c.req.param();
    c.get('world').bookmarks.set(`${student.id}/${course}`, Number(slide));
    c.header('Cache-Control', 'no-store');
    return c.json({ saved: true });
  });
};

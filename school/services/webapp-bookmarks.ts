import type { Hono } from 'hono';
import { httpError, studentOf, type Env } from '../service';

/** Adds the routes for the slide at which a student left a lesson or practice item. */
export const addBookmarks = (webapp: Hono<Env>) => {
  webapp.get('/course/bookmarks', (c) => {
    const student = studentOf(c, c.req.query('personId'));
    const slide = c.get('world').bookmarks.get(`${student.id}/${c.req.query('courseId')}`);
    if (slide === undefined) throw httpError(404, 'No bookmark');
    return c.json({ slide });
  });

  // This GET request saves the bookmark, so no cache may answer it.
  webapp.get('/course/bookmark/:person/:course/:slide{\\d+}', (c) => {
    const student = studentOf(c, c.req.param('person'));
    const { course, slide } = c.req.param();
    c.get('world').bookmarks.set(`${student.id}/${course}`, Number(slide));
    c.header('Cache-Control', 'no-store');
    return c.json({ saved: true });
  });
};

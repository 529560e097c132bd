import type { Hono } from 'hono';
import { httpError, studentOf, type Env } from '../service';

/** Adds the routes for the slide at which a student left a lesson or practice item. */
export const addBookmarks = (webapp: Hono<Env>) => {
  webapp.get('/course/bookmarks', (c) => {
    const student = studentOf(c, c.req.query('personId'));
    const slide = c.get('db').bookmarks.get(`${student.id}/${c.req.query('courseId')}`);
    if (slide === undefined) throw httpError(404, 'No bookmark');
    return c.json({ slide });
  });

  // Saves the bookmark, although this is a GET request.
  webapp.get('/course/bookmark/:person/:course/:slide{\\d+}', (c) => {
    const student = studentOf(c, c.req.param('person'));
    const { course, slide } = c.req.param();
    c.get('db').bookmarks.set(`${student.id}/${course}`, Number(slide));
    return c.json({ saved: true });
  });
};

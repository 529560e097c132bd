import { service } from '../service';

/** The service that manages students' private classes. */
export const classtracker = service('bearer', ['/v3/licenses']);

/**
 * Responds with 200 if the student exists. Needs no token, because the app sends this request before the
 * first sign-in.
 */
classtracker.get('/v3/licenses/:contact/classes', (c) => {
  const isKnown = c.var.db.students.some((s) => s.contactId === c.req.param('contact'));
  return c.body(null, isKnown ? 200 : 404);
});

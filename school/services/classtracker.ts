import { service } from '../service';

/** The service that manages students' private classes. */
export const classtracker = service('bearer', ['/v3/licenses']);

/** Needs no token, because the app calls it before the first sign-in. The app reads only the status. */
classtracker.get('/v3/licenses/:contact/classes', (c) => {
  const isKnown = c.var.db.students.some((s) => s.contactId === c.req.param('contact'));
  return c.body(null, isKnown ? 200 : 404);
});

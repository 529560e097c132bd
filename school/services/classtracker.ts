import { service } from '../service';

/** Keeps the private classes that students may take. */
export const classtracker = service('bearer', ['/v3/licenses']);

/** Before the first sign-in the app asks only whether there are any. */
classtracker.get('/v3/licenses/:contact/classes', (c) => {
  const isKnown = c.var.world.students.some((s) => s.contactId === c.req.param('contact'));
  return c.body(null, isKnown ? 200 : 404);
});

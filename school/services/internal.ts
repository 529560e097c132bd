import { levels } from '../seed/courses';
import { httpError, rejectWebPages, service } from '../service';
import { signIn } from './sso';
import { personProfile } from './webapp';

/**
 * Routes for the school's own servers. They check no access token, so they only respond if `internalNetwork` is
 * set.
 */
export const internal = service('none');
internal.use(rejectWebPages);
internal.use(async (c, next) => {
  if (!c.get('school').options.internalNetwork) throw httpError(403, 'This network is closed');
  await next();
});

internal.post('/sso-tokens', signIn);

internal.get('/internal/profile/person/:id', (c) => {
  const student = c.get('db').students.find((s) => `${s.id}` === c.req.param('id'));
  if (!student) throw httpError(404, 'No such person');
  return c.json(personProfile(student));
});

internal.get('/internal/persons/emails', (c) => {
  const student = c.get('db').students.find((s) => s.email === c.req.query('email'));
  if (!student) throw httpError(404, 'No such person');
  return c.json(personProfile(student));
});

internal.put('/internal/persons/levels', async (c) => {
  const { personId, contactId, levelNum } = await c.req.json();
  const student = c.get('db').students.find((s) => s.id === personId && s.contactId === contactId);
  if (!student) throw httpError(404, 'No such person');
  if (!levels[levelNum - 1]) throw httpError(400, 'No such level');
  student.levelNum = levelNum;
  return c.json({});
});

internal.post('/aws-proxy/users', async (c) => {
  const { email, purchaserId } = await c.req.json();
  if (!email) throw httpError(400, 'There is no email');
  c.get('db').hrSignUps.push({ email, purchaserId });
  return c.json({ email, purchaserId });
});

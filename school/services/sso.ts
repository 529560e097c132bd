import { Hono } from 'hono';
import type { Ctx, Env } from '../service';
import { isPassword, makeToken } from '../tokens';
import type { Student } from '../world';

/** Takes whatever access token comes along: a renewal brings the old one, which may have expired. */
export const sso = new Hono<Env>();

/** Whether somebody signs in by that name or address; capitals make no other. */
export const isNamed = ({ username, email }: Student, name: string) =>
  [username, email].some((one) => one.toLowerCase() === name.toLowerCase());

export const signIn = async (c: Ctx) => {
  const { username, password, refreshToken } = await c.req.json();
  const { students, renewals } = c.get('world');
  const student = refreshToken
    ? students.find((s) => s.id === renewals.get(refreshToken))
    : students.find((s) => isNamed(s, `${username}`) && isPassword(`${password}`, s.passwordHash));
  if (!student) return c.json({ status: 'FAILED_AUTHENTICATION', reason: 'INVALID_CREDENTIALS' });
  if (student.refusal) return c.json(student.refusal);
  const renewal = crypto.randomUUID();
  renewals.set(renewal, student.id);
  return c.json({
    accessToken: makeToken(student.id, student.contactId, c.get('school').now()),
    refreshToken: renewal,
  });
};

sso.post('/sso-tokens', signIn);

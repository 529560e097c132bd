import { Hono } from 'hono';
import type { Ctx, Env } from '../service';
import { isPassword, makeToken } from '../tokens';
import type { Student } from '../database';

/** Ignores access tokens, because a request for a new token sends the old one, which may have expired. */
export const sso = new Hono<Env>();

/** Whether this is the student's username or email address, ignoring case. */
export const hasUsernameOrEmail = ({ username, email }: Student, name: string) =>
  [username, email].some((one) => one.toLowerCase() === name.toLowerCase());

export const signIn = async (c: Ctx) => {
  const { username, password, refreshToken } = await c.req.json();
  const { students, refreshTokens } = c.get('db');
  const student = refreshToken
    ? students.find((s) => s.id === refreshTokens.get(refreshToken))
    : students.find(
        (s) => hasUsernameOrEmail(s, `${username}`) && isPassword(`${password}`, s.passwordHash),
      );
  if (!student) return c.json({ status: 'FAILED_AUTHENTICATION', reason: 'INVALID_CREDENTIALS' });
  if (student.signInError) return c.json(student.signInError);
  const nextRefreshToken = crypto.randomUUID();
  refreshTokens.set(nextRefreshToken, student.id);
  return c.json({
    accessToken: makeToken(student.id, student.contactId, c.get('school').now()),
    refreshToken: nextRefreshToken,
  });
};

sso.post('/sso-tokens', signIn);

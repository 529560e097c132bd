import { Hono, type Context, type MiddlewareHandler } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { verifyToken, type Claims } from './tokens';
import type { School } from './school';
import type { Database } from './database';

export type Env = {
  Variables: {
    school: School;
    /** The data of the production or the staging environment, depending on the host name. */
    db: Database;
    /** The claims of the access token, if the request has one. */
    caller?: Claims;
  };
};
export type Ctx = Context<Env>;

/** The form in which a service expects the access token: after "Bearer ", on its own, or not at all. */
type TokenForm = 'bearer' | 'bare' | 'none';

/**
 * Creates a service that checks each access token and its format. Requests without a token can only use the
 * paths in `open` and everything below them. '*' opens all paths.
 */
export const service = (form: TokenForm, open: string[] = []) => {
  const app = new Hono<Env>();
  app.use(async (c, next) => {
    const header = c.req.header('Authorization');
    if (form === 'none') {
      if (header) throw httpError(401, 'This service must not see a token');
    } else if (header) {
      const bearer = header.startsWith('Bearer ');
      const claims = verifyToken(bearer ? header.slice(7) : header, c.get('school').now());
      if (!claims || bearer !== (form === 'bearer')) throw httpError(401, 'The token is not valid');
      c.set('caller', claims);
    } else if (!open.some((path) => path === '*' || `${c.req.path}/`.startsWith(`${path}/`))) {
      throw httpError(401, 'Sign in first');
    }
    await next();
  });
  return app;
};

export const httpError = (status: 400 | 401 | 403 | 404 | 409, message: string) =>
  new HTTPException(status, { message });

/**
 * For services that need no access token. Rejects requests from web pages, because any website could otherwise
 * use these services.
 */
export const rejectWebPages: MiddlewareHandler<Env> = async (c, next) => {
  const byPage = c.req.header('Origin') ?? c.req.header('Sec-Fetch-Site');
  // Accepts only local host names, because a site can point its domain to this machine (DNS rebinding).
  const byOtherName = !new URL(c.req.url).hostname.endsWith('.localhost');
  if (byPage || byOtherName) throw httpError(403, 'No web page may ask this');
  await next();
};

/** The URL of another service of this school, in the same environment and on the same port. */
export const urlOf = (c: Ctx, label: string) =>
  new URL(c.req.url).origin.replace(/\/\/[^.]+/, `//${label}`);

const isStaff = (c: Ctx) =>
  c.get('db').students.some((s) => s.id === c.get('caller')?.PERSON_ID && s.role);

export const requireStaff = (c: Ctx) => {
  if (!isStaff(c)) throw httpError(403, "Only the school's staff may do this");
};

/**
 * Finds the student by person id or contact id. If the request has a token, it must belong to this student or
 * to staff.
 */
export const studentOf = (c: Ctx, id: string | number | undefined) => {
  const student = c.get('db').students.find((s) => `${s.id}` === `${id}` || s.contactId === id);
  const caller = c.get('caller');
  if (caller && !isStaff(c) && caller.PERSON_ID !== student?.id) {
    throw httpError(403, 'That is another student');
  }
  if (!student) throw httpError(404, 'No such student');
  return student;
};

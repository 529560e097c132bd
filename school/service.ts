import { Hono, type Context, type MiddlewareHandler } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { readToken, type Claims } from './tokens';
import type { School } from './school';
import type { World } from './world';

export type Env = {
  Variables: {
    school: School;
    /** The data of the environment in the host name. */
    world: World;
    /** The claims of the access token, if the request has one. */
    caller?: Claims;
  };
};
export type Ctx = Context<Env>;

/** How a service expects the access token: after "Bearer ", without it, or not at all. */
type TokenForm = 'bearer' | 'bare' | 'none';

/**
 * Creates a service. It checks every token that it gets, including its format. Requests without a token can
 * only use the paths in `open` and everything below them; '*' opens all paths.
 */
export const service = (form: TokenForm, open: string[] = []) => {
  const app = new Hono<Env>();
  app.use(async (c, next) => {
    const header = c.req.header('Authorization');
    if (form === 'none') {
      if (header) throw httpError(401, 'This service must not see a token');
    } else if (header) {
      const bearer = header.startsWith('Bearer ');
      const claims = readToken(bearer ? header.slice(7) : header, c.get('school').now());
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

/** Rejects requests from web pages, so that no site can use the services for developers and servers. */
export const refuseWebPages: MiddlewareHandler<Env> = async (c, next) => {
  const byPage = c.req.header('Origin') ?? c.req.header('Sec-Fetch-Site');
  // Accepts only local host names, because a site can point its domain to this machine (DNS rebinding).
  const byOtherName = !new URL(c.req.url).hostname.endsWith('.localhost');
  if (byPage || byOtherName) throw httpError(403, 'No web page may ask this');
  await next();
};

/** The URL of another service of this school, in the same environment and on the same port. */
export const addressOf = (c: Ctx, label: string) =>
  new URL(c.req.url).origin.replace(/\/\/[^.]+/, `//${label}`);

const isStaff = (c: Ctx) =>
  c.get('world').students.some((s) => s.id === c.get('caller')?.PERSON_ID && s.role);

export const staffOnly = (c: Ctx) => {
  if (!isStaff(c)) throw httpError(403, "Only the school's staff may do this");
};

/**
 * Finds the student by person id or contact id. If the request has a token, it must belong to this student or
 * to staff.
 */
export const studentOf = (c: Ctx, id: string | number | undefined) => {
  const student = c.get('world').students.find((s) => `${s.id}` === `${id}` || s.contactId === id);
  const caller = c.get('caller');
  if (caller && !isStaff(c) && caller.PERSON_ID !== student?.id) {
    throw httpError(403, 'That is another student');
  }
  if (!student) throw httpError(404, 'No such student');
  return student;
};

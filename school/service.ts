import { Hono, type Context, type MiddlewareHandler } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { readToken, type Claims } from './tokens';
import type { School } from './school';
import type { World } from './world';

export type Env = {
  Variables: {
    school: School;
    /** The state of the environment that the host name asks for. */
    world: World;
    /** Who sent the access token, when there was one. */
    caller?: Claims;
  };
};
export type Ctx = Context<Env>;

/** How the app must send the access token to a host; some must never see it. */
type TokenForm = 'bearer' | 'bare' | 'none';

/**
 * One service of the school. A token that is sent is always checked, its form too; without one,
 * only the paths in `open` answer (a text is a path and all below it, '*' is every path).
 */
export const service = (form: TokenForm, open: string[] = []) => {
  const app = new Hono<Env>();
  app.use(async (c, next) => {
    const header = c.req.header('Authorization');
    if (form === 'none') {
      if (header) throw refusal(401, 'This service must not see a token');
    } else if (header) {
      const bearer = header.startsWith('Bearer ');
      const claims = readToken(bearer ? header.slice(7) : header, c.get('school').now());
      if (!claims || bearer !== (form === 'bearer')) throw refusal(401, 'The token is not valid');
      c.set('caller', claims);
    } else if (!open.some((path) => path === '*' || `${c.req.path}/`.startsWith(`${path}/`))) {
      throw refusal(401, 'Sign in first');
    }
    await next();
  });
  return app;
};

export const refusal = (status: 400 | 401 | 403 | 404 | 409, message: string) =>
  new HTTPException(status, { message });

/** Keeps what developers and the school's own network use out of reach of every web page. */
export const refuseWebPages: MiddlewareHandler<Env> = async (c, next) => {
  const byPage = c.req.header('Origin') ?? c.req.header('Sec-Fetch-Site');
  // A page could have made its own name lead to this machine.
  const byOtherName = !new URL(c.req.url).hostname.endsWith('.localhost');
  if (byPage || byOtherName) throw refusal(403, 'No web page may ask this');
  await next();
};

/** The address of another service of the same school, as the caller can reach it. */
export const addressOf = (c: Ctx, label: string) =>
  new URL(c.req.url).origin.replace(/\/\/[^.]+/, `//${label}`);

const isStaff = (c: Ctx) =>
  c.get('world').students.some((s) => s.id === c.get('caller')?.PERSON_ID && s.role);

export const staffOnly = (c: Ctx) => {
  if (!isStaff(c)) throw refusal(403, "Only the school's staff may do this");
};

/**
 * The student whose data is asked for, by person id or contact id. When the request carries a
 * token it must be that student's own, or that of the school's staff.
 */
export const studentOf = (c: Ctx, id: string | number | undefined) => {
  const student = c.get('world').students.find((s) => `${s.id}` === `${id}` || s.contactId === id);
  const caller = c.get('caller');
  if (caller && !isStaff(c) && caller.PERSON_ID !== student?.id) {
    throw refusal(403, 'That is another student');
  }
  if (!student) throw refusal(404, 'No such student');
  return student;
};

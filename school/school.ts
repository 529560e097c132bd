import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { HTTPException } from 'hono/http-exception';
import { endWeek } from './game';
import type { Env } from './service';
import { services } from './services';
import { hashPassword } from './tokens';
import { createWorld, type World } from './world';

export type Environment = 'prod' | 'stg';

/** A request that arrived, as tests look at it. */
type Arrival = {
  environment: Environment;
  service: string;
  method: string;
  path: string;
  query: Record<string, string>;
  authorization?: string;
  body?: unknown;
};

/** An answer that is given in place of the next fitting one. */
export type PlannedAnswer = {
  service: string;
  /** The path, or how it begins when it ends in "*". */
  path: string;
  /** Fields that the query must have, among others. */
  query?: Record<string, string>;
  method?: string;
  /** Without a status the true answer comes, after the delay. */
  status?: number;
  body?: unknown;
  delayMs?: number;
  /** How many requests it holds for; one when absent. */
  times?: number;
};

const fits = (pattern: string, path: string) =>
  pattern.endsWith('*') ? path.startsWith(pattern.slice(0, -1)) : path === pattern;

const environmentOf = (url: URL): Environment =>
  url.hostname.split('.')[1] === 'stg' ? 'stg' : 'prod';

/**
 * The local school: a function from request to response. The host name picks the service and the
 * environment: `sso.school.localhost`, `sso.stg.school.localhost`.
 */
export class School {
  readonly arrivals: Arrival[] = [];
  readonly planned: PlannedAnswer[] = [];
  /** Moves the school's clock; milliseconds. */
  clockOffset = 0;
  world: Record<Environment, World>;
  private readonly app = new Hono<Env>();
  private readonly fronts = new Map<string, Hono<Env>>();

  private readonly passwordHash: string;

  constructor(
    password: string,
    /** `internalNetwork` opens the services that only the school's own network reaches. */
    readonly options: {
      internalNetwork?: boolean;
      /** Gets the messages that phones would. */
      onSms?: (phoneNumber: string, text: string) => void;
    } = {},
  ) {
    this.passwordHash = hashPassword(password);
    this.world = this.firstDay();
    this.app.use(cors({ origin: '*', exposeHeaders: ['content-disposition'], maxAge: 600 }));
    this.app.all('*', (c) => this.answer(c.req.raw));
    this.app.onError((error, c) => {
      if (error instanceof HTTPException) return c.json({ message: error.message }, error.status);
      console.error(error);
      return c.json({ message: 'The school made a mistake' }, 500);
    });
  }

  readonly fetch = async (request: Request) => this.app.fetch(request);

  now = () => Date.now() + this.clockOffset;

  private firstDay() {
    return { prod: createWorld(this.passwordHash), stg: createWorld(this.passwordHash) };
  }

  /** Back to the first day, for the next test. */
  reset = () => {
    this.world = this.firstDay();
    this.arrivals.length = 0;
    this.planned.length = 0;
    this.clockOffset = 0;
  };

  /** Plans what the next requests to a path get: a failure, another body, a late answer. */
  plan = (answer: PlannedAnswer) => {
    this.planned.push({ ...answer });
  };

  private async answer(request: Request) {
    const url = new URL(request.url);
    const [service] = url.hostname.split('.');
    // Looking at the arrivals leaves no trace in them.
    if (service !== 'control') this.arrivals.push(await readArrival(request, url, service));
    if (this.arrivals.length > 5000) this.arrivals.splice(0, 1000);

    const plan = this.planned.find(
      (p) =>
        p.service === service &&
        fits(p.path, url.pathname) &&
        Object.entries(p.query ?? {}).every(
          ([name, value]) => url.searchParams.get(name) === value,
        ) &&
        (!p.method || p.method === request.method),
    );
    if (plan) {
      plan.times = (plan.times ?? 1) - 1;
      if (plan.times <= 0) this.planned.splice(this.planned.indexOf(plan), 1);
      if (plan.delayMs) await new Promise((done) => setTimeout(done, plan.delayMs));
      if (plan.status) return Response.json(plan.body ?? null, { status: plan.status });
    }

    const front = this.frontOf(service);
    if (front) return front.fetch(request);
    return Response.json({ message: `The school has no service "${service}"` }, { status: 404 });
  }

  /** A service's routes, with what they need to know about this school. */
  private frontOf(service: string) {
    const known = this.fronts.get(service);
    if (known || !Object.hasOwn(services, service)) return known;
    const front = new Hono<Env>();
    front.use(async (c, go) => {
      c.set('school', this);
      const world = this.world[environmentOf(new URL(c.req.url))];
      endWeek(world, this.now());
      c.set('world', world);
      await go();
    });
    front.route('/', services[service]);
    front.notFound((c) =>
      c.json({ message: `${service} has no ${c.req.method} ${c.req.path}` }, 404),
    );
    front.onError((error) => {
      throw error;
    });
    this.fronts.set(service, front);
    return front;
  }
}

const readArrival = async (request: Request, url: URL, service: string): Promise<Arrival> => {
  const text = request.method === 'GET' ? '' : await request.clone().text();
  let body: unknown = text || undefined;
  try {
    body = text ? JSON.parse(text) : undefined;
  } catch {
    // Not everything that is posted is JSON.
  }
  return {
    environment: environmentOf(url),
    service,
    method: request.method,
    path: url.pathname,
    query: Object.fromEntries(url.searchParams),
    authorization: request.headers.get('Authorization') ?? undefined,
    body,
  };
};

import type { Hono } from 'hono';
import type { Env } from '../service';
import { sso } from './sso';

/** The school's services by the first label of their host name. */
export const services: Record<string, Hono<Env>> = { sso };

import { serveStatic } from '@hono/node-server/serve-static';
import { join } from 'node:path';
import { service } from '../service';

/** Lesson media and other still content: the files of `media/lessons`, under the same paths. */
export const lessons = service('bearer', ['*']);

lessons.get('*', serveStatic({ root: join(__dirname, '../media/lessons') }));

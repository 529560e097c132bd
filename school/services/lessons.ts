import { sendMedia } from '../files';
import { service } from '../service';

/** Lesson media and other still content: the files of `media/lessons`, under the same paths. */
export const lessons = service('bearer', ['*']);

lessons.get('*', (c) => sendMedia(c, `lessons${c.req.path}`));

import { sendMedia } from '../files';
import { activityLessons } from '../seed/lessons';
import type { ContentRecord } from '../seed/lessons/record';
import { httpError, service, urlOf, type Ctx } from '../service';

/**
 * Adds the video host's address to a video's URL. The seed data can't contain the address, because the
 * school's port can change.
 */
export const withVideo = (c: Ctx, record: ContentRecord): ContentRecord =>
  typeof record.url === 'string' ? { ...record, url: urlOf(c, 'videos') + record.url } : record;

/**
 * Lessons from the content generator, and their media. Rejects requests with an access token, because the
 * real lessons are on another domain, which must not receive tokens.
 */
export const activities = service('none');

activities.get('/content_generator_v2/:project/lessons/:lesson/index.json', (c) => {
  const { project, lesson } = c.req.param();
  const id = `${project}/${lesson}`;
  if (!Object.hasOwn(activityLessons, id)) throw httpError(404, 'There is no such lesson');
  return c.json({ slides: activityLessons[id].map((record) => withVideo(c, record)) });
});

activities.get('/content_generator_v2/:project/:element{[\\w-]+}/:file{[\\w-]+\\.\\w+}', (c) => {
  const { element, file } = c.req.param();
  return sendMedia(c, `activities/${element}/${file}`);
});

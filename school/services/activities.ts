import { sendMedia } from '../files';
import { activityLessons } from '../seed/lessons';
import type { ContentRecord } from '../seed/lessons/record';
import { addressOf, refusal, service, type Ctx } from '../service';

/** Videos lie with their host, whose address depends on where the school runs. */
export const withVideo = (c: Ctx, record: ContentRecord): ContentRecord =>
  typeof record.url === 'string' ? { ...record, url: addressOf(c, 'videos') + record.url } : record;

/** Generated lessons and their media, kept outside the school's domain and open to everybody. */
export const activities = service('none');

activities.get('/content_generator_v2/:project/lessons/:lesson/index.json', (c) => {
  const { project, lesson } = c.req.param();
  const id = `${project}/${lesson}`;
  if (!Object.hasOwn(activityLessons, id)) throw refusal(404, 'There is no such lesson');
  return c.json({ slides: activityLessons[id].map((record) => withVideo(c, record)) });
});

activities.get('/content_generator_v2/:project/:element{[\\w-]+}/:file{[\\w-]+\\.\\w+}', (c) => {
  const { element, file } = c.req.param();
  return sendMedia(c, `activities/${element}/${file}`);
});

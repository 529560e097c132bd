import { sendMedia } from '../files';
import { activityLessons } from '../seed/lessons';
import { httpError, service } from '../service';
import { withVideo } from './activities';

/**
 * Previews of single activities that aren't in a lesson yet. Their media need no token, because media players
 * can't send one.
 */
export const generator = service('bearer', ['*']);

generator.get('/previews/:activity/input.json', (c) => {
  if (!c.get('caller')) throw httpError(401, 'Sign in first');
  const id = c.req.param('activity');
  const activity = Object.values(activityLessons)
    .flat()
    .find(({ elementId }) => elementId === id);
  if (!activity) throw httpError(404, 'There is no such activity');
  return c.json(withVideo(c, activity));
});

generator.get('/previews/:activity{[\\w-]+}/:file{[\\w-]+\\.\\w+}', (c) => {
  const { activity, file } = c.req.param();
  return sendMedia(c, `activities/${activity}/${file}`);
});

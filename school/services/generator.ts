import { sendMedia } from '../files';
import { activityLessons } from '../seed/lessons';
import { refusal, service } from '../service';
import { withVideo } from './activities';

/** Shows single activities before they are part of a lesson. Players load the media by themselves. */
export const generator = service('bearer', ['*']);

generator.get('/previews/:activity/input.json', (c) => {
  if (!c.get('caller')) throw refusal(401, 'Sign in first');
  const id = c.req.param('activity');
  const activity = Object.values(activityLessons)
    .flat()
    .find(({ elementId }) => elementId === id);
  if (!activity) throw refusal(404, 'There is no such activity');
  return c.json(withVideo(c, activity));
});

generator.get('/previews/:activity{[\\w-]+}/:file{[\\w-]+\\.\\w+}', (c) => {
  const { activity, file } = c.req.param();
  return sendMedia(c, `activities/${activity}/${file}`);
});

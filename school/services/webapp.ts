import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { refusal, service, studentOf } from '../service';

const root = '/lp2-kravel-webapp';

/** The web-app back end; its routes are written without the path that they all begin with. */
export const webapp = service('bearer', [`${root}/configurations`, `${root}/login`]).basePath(root);

webapp.get('/configurations', (c) =>
  c.json({
    lfaActivationMobileUIEnabled: true,
    coachMobileUIEnabled: true,
    miniLessonBetaUserEnabled: true,
    liveClassOnboardingEnabled: true,
    isPlatformTourGCEnabled: true,
    industrySpecificContentEnabled: true,
  }),
);

webapp.get('/beta-testers', (c) => {
  const { betaFeatures } = studentOf(c, c.req.query('contactId'));
  return c.json({ enabled: betaFeatures.includes(c.req.query('feature') ?? '') });
});

/** Everyone may see everyone's picture. It goes out in the size it has: all of them are small. */
webapp.get('/images/image/:id/:width/:height', async (c) => {
  const { picture } = c.get('world').students.find((s) => `${s.id}` === c.req.param('id')) ?? {};
  if (!picture) throw refusal(404, 'No picture');
  if ('base64' in picture) return c.text(picture.base64);
  return c.text(await readFile(join(__dirname, '../media/people', picture.file), 'base64'));
});

/** Sends the link for a new password; portals ask by user name. */
webapp.post('/login/pwreset', async (c) => {
  const { email, username } = await c.req.json();
  const student = c
    .get('world')
    .students.find((s) => (email ? s.email === email : username && s.username === username));
  if (!student) throw refusal(404, 'No such student');
  return c.json({ sent: true });
});

webapp.get('/notifications/:person/:page/:size/:sort', (c) => {
  const { id } = studentOf(c, c.req.param('person'));
  const [page, size] = [Number(c.req.param('page')), Number(c.req.param('size'))];
  const all = c
    .get('world')
    .notifications.filter((n) => n.personId === id && !n.deleteFlag)
    .sort((a, b) => b.id - a.id);
  const list = all.slice((page - 1) * size, page * size).map(({ personId, ...rest }) => rest);
  return c.json({
    notifications: ['notifications', list],
    pages: Math.ceil(all.length / size),
    notiCnt: all.length,
    unreadCnt: all.filter((n) => !n.readDate).length,
  });
});

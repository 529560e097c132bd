import type { Hono } from 'hono';
import { dialogPage } from '../pages/dialog-page';
import { sendMedia } from '../files';
import { videoItems } from '../seed/practice/videos';
import { addressOf, httpError, type Ctx, type Env } from '../service';

/** Identifies the student by the token that the school issues for video lessons. */
const guestOf = (c: Ctx) => {
  const guest = c.get('world').videoTokens.get(c.req.query('token') ?? '');
  if (!guest) throw httpError(401, 'The token is not valid');
  return guest;
};

/** A fake of the provider of video lessons, with its player and its data about students. */
export const addDialogs = (videos: Hono<Env>) => {
  videos.get('/dialogs/account', (c) => c.json({ student: guestOf(c) }));
  videos.put('/dialogs/account', (c) => c.json({ student: guestOf(c) }));

  videos.get('/dialogs/:file{\\d+\\.(mp3|vtt)}', (c) =>
    sendMedia(c, `dialogs/${c.req.param('file')}`),
  );

  videos.get('/dialogs/:id{\\d+}', (c) => {
    guestOf(c);
    const video = videoItems.find(({ mediaData }) => mediaData === c.req.param('id'));
    if (!video) throw httpError(404, 'There is no such video');
    const pictures = video.scenes.map(
      (name) => `${addressOf(c, 'lessons')}/commons/resources/images/${name}.jpg`,
    );
    return c.html(dialogPage({ id: video.mediaData, title: video.title, pictures }));
  });

  videos.post('/dialogs/:id{\\d+}/completion', (c) => {
    c.get('world').watchedVideos.add(`${guestOf(c)}/${c.req.param('id')}`);
    return c.json({});
  });
  videos.get('/dialogs/:id{\\d+}/completion', (c) =>
    c.json({ complete: c.get('world').watchedVideos.has(`${guestOf(c)}/${c.req.param('id')}`) }),
  );
};

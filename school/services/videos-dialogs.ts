import type { Hono } from 'hono';
import { dialogPage } from '../pages/dialog-page';
import { sendMedia } from '../files';
import { videoItems } from '../seed/practice/videos';
import { httpError, urlOf, type Ctx, type Env } from '../service';

/** Identifies the student by the token that the school issues for video lessons. */
const guestOf = (c: Ctx) => {
  const guest = c.get('db').videoTokens.get(c.req.query('token') ?? '');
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
    const images = video.scenes.map(
      (name) => `${urlOf(c, 'lessons')}/commons/resources/images/${name}.jpg`,
    );
    return c.html(dialogPage({ id: video.mediaData, title: video.title, images }));
  });

  videos.post('/dialogs/:id{\\d+}/completion', (c) => {
    c.get('db').watchedVideos.add(`${guestOf(c)}/${c.req.param('id')}`);
    return c.json({});
  });
  videos.get('/dialogs/:id{\\d+}/completion', (c) =>
    c.json({ complete: c.get('db').watchedVideos.has(`${guestOf(c)}/${c.req.param('id')}`) }),
  );
};

import type { Hono } from 'hono';
import { dialogPage } from '../pages/dialog-page';
import { sendMedia } from '../files';
import { videoItems } from '../seed/practice/videos';
import { addressOf, refusal, type Ctx, type Env } from '../service';

/** The video lessons know students by tokens that the school hands out. */
const guestOf = (c: Ctx) => {
  const guest = c.get('world').videoGuests.get(c.req.query('token') ?? '');
  if (!guest) throw refusal(401, 'The token is not valid');
  return guest;
};

/** Stands in for the provider of video lessons: its player and what it knows of the students. */
export const addDialogs = (videos: Hono<Env>) => {
  videos.get('/dialogs/account', (c) => c.json({ student: guestOf(c) }));
  videos.put('/dialogs/account', (c) => c.json({ student: guestOf(c) }));

  videos.get('/dialogs/:file{\\d+\\.(mp3|vtt)}', (c) =>
    sendMedia(c, `dialogs/${c.req.param('file')}`),
  );

  videos.get('/dialogs/:id{\\d+}', (c) => {
    guestOf(c);
    const video = videoItems.find(({ mediaData }) => mediaData === c.req.param('id'));
    if (!video) throw refusal(404, 'There is no such video');
    const pictures = video.scenes.map(
      (name) => `${addressOf(c, 'lessons')}/commons/resources/images/${name}.jpg`,
    );
    return c.html(dialogPage({ id: video.mediaData, title: video.title, pictures }));
  });

  videos.post('/dialogs/:id{\\d+}/completion', (c) => {
    c.get('world').watched.add(`${guestOf(c)}/${c.req.param('id')}`);
    return c.json({});
  });
  videos.get('/dialogs/:id{\\d+}/completion', (c) =>
    c.json({ complete: c.get('world').watched.has(`${guestOf(c)}/${c.req.param('id')}`) }),
  );
};

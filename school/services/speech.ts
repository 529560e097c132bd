import { sendMedia } from '../files';
import { pronunciations } from '../seed/practice/pronunciations';
import { httpError, service, type Ctx } from '../service';
import { invalidTokenPage, speechPage } from '../pages/speech-page';
import { speechTokens } from '../tokens';

/** A fake of the third-party service that scores students' speech. It has its own tokens. */
export const speech = service('none');

const speakerOf = (c: Ctx) =>
  speechTokens.verify(c.req.query('speechace_token') ?? '', c.get('school').now())?.userID;

const requireSpeaker = (c: Ctx) => {
  const speaker = speakerOf(c);
  if (!speaker) throw httpError(401, 'The speech token is not valid');
  return speaker;
};

speech.get('/embed/ui/:id{.+}/', (c) => {
  const id = c.req.param('id');
  if (!speakerOf(c)) return c.html(invalidTokenPage());
  if (!Object.hasOwn(pronunciations, id)) throw httpError(404, 'There is no such exercise');
  return c.html(speechPage({ id, ...pronunciations[id] }));
});

speech.post('/embed/api/:id{.+}/complete', (c) => {
  c.get('db').speechCompletions.set(
    `${requireSpeaker(c)}/${c.req.param('id')}`,
    c.get('school').now(),
  );
  return c.json({});
});

speech.get('/embed/api/:id{.+}/report', (c) => {
  const finishedAt =
    c.get('db').speechCompletions.get(`${requireSpeaker(c)}/${c.req.param('id')}`) ?? 0;
  const startedAt = Number(c.req.query('session_start_time')) * 1000;
  if (!(startedAt > 0)) throw httpError(400, 'When did it start?');
  return c.json({
    report: {
      sessionTime: Math.max(0, c.get('school').now() - startedAt),
      completion: finishedAt >= startedAt,
    },
  });
});

speech.get('/sounds/:file', (c) => sendMedia(c, `speech/${c.req.param('file')}`));

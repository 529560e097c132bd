import { messagesIn } from '../messages';
import { sendMedia } from '../files';
import { define, similarWords } from '../language/dictionary';
import { httpError, service, studentOf, urlOf } from '../service';
import { testPrepTokens } from '../tokens';
import { isLanguage, translate } from '../language/translation';
import { checkWriting } from '../language/writing-check';
import { textToSpeech } from '../tutor/voice';

export const tools = service('bearer', ['/v1/nls', '/v1/sounds']);

/** Returns the app's texts. Replaces the default port in their links with the school's real port. */
tools.get('/v1/nls/:language/messages', (c) => {
  const texts = JSON.stringify(messagesIn(c.req.param('language')));
  return c.json(JSON.parse(texts.replaceAll('localhost:4700', `localhost:${portOf(c.req.url)}`)));
});

const portOf = (url: string) => new URL(url).port || '4700';

tools.get('/v1/tools/translate/:text/', (c) => {
  const { fromLang, lang } = c.req.query();
  if (!isLanguage(fromLang) || !isLanguage(lang)) throw httpError(400, 'No such language');
  return c.json({ translation: translate(c.req.param('text'), fromLang, lang) });
});

tools.post('/v1/text-to-speech', async (c) => {
  const { text, contactId } = await c.req.json();
  studentOf(c, contactId);
  const voice = typeof text === 'string' ? textToSpeech(text) : undefined;
  if (!voice?.length) throw httpError(400, 'There is nothing to say');
  return c.text(voice.toString('base64'));
});

tools.get('/v1/tools/writing', (c) => {
  const text = c.req.query('text');
  if (!text) throw httpError(400, 'There is no text');
  return c.json({ originalText: text, corrections: { correction: checkWriting(text) } });
});

tools.get('/v1/dictionary/definitions', (c) => {
  const results = define(c.req.query('word') ?? '', `${urlOf(c, 'tools')}/v1/sounds`);
  if (!results.length) throw httpError(404, 'No entry was found');
  return c.json({ results });
});

tools.get('/v1/dictionary/matches', (c) =>
  c.json({ results: similarWords(c.req.query('word') ?? '') }),
);

tools.get('/v1/sounds/:file', (c) => sendMedia(c, `dictionary/${c.req.param('file')}`));

const TEST_PREP_DAYS = 8;

/** Creates a sign-in link for the test preparation. It is valid for 8 days, as the app stores it for 7. */
tools.get('/v1/edusynch/sso', (c) => {
  const { contactId } = studentOf(c, c.req.query('contactId'));
  const exp = Math.floor(c.get('school').now() / 1000) + TEST_PREP_DAYS * 24 * 60 * 60;
  const token = testPrepTokens.make({ userID: contactId, exp });
  return c.json({ sso_url: `${urlOf(c, 'testprep')}/sso?token=${token}` });
});

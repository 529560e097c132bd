import type { Hono } from 'hono';
import { grammarTopics } from '../seed/grammar';
import { studentOf, type Env } from '../service';
import { speechTokens } from '../tokens';

const SPEECH_TOKEN_SECONDS = 60 * 60;

export const addLanguageTools = (webapp: Hono<Env>) => {
  webapp.post('/speechace-tokens', async (c) => {
    const { personId } = await c.req.json();
    const { contactId } = studentOf(c, personId);
    const exp = Math.floor(c.get('school').now() / 1000) + SPEECH_TOKEN_SECONDS;
    return c.json({ accessToken: speechTokens.make({ userID: contactId, exp }) });
  });

  /** "grammer" is misspelled at the real school, too. */
  webapp.get('/tools/grammer', (c) => {
    const word = (c.req.query('word') ?? '').toLowerCase();
    return c.json({
      topics: grammarTopics
        .filter(({ name }) => name.toLowerCase().includes(word))
        .map(({ name, page }, index) => ({ id: index + 1, topicName: name, topicUrl: page })),
    });
  });
};

import { messagesIn } from '../messages';
import { phrases } from '../seed/phrases';
import { refusal, service } from '../service';

export const tools = service('bearer', ['/v1/nls']);

/** Links in the texts name the school by its usual port; this one may listen on another. */
tools.get('/v1/nls/:language/messages', (c) => {
  const texts = JSON.stringify(messagesIn(c.req.param('language')));
  return c.json(JSON.parse(texts.replaceAll('localhost:4700', `localhost:${portOf(c.req.url)}`)));
});

const portOf = (address: string) => new URL(address).port || '4700';

tools.get('/v1/tools/translate/:text/', (c) => {
  const { fromLang, lang } = c.req.query();
  if (!isLanguage(fromLang) || !isLanguage(lang)) throw refusal(400, 'No such language');
  const lookUp = (text: string) =>
    phrases.find((phrase) => phrase[fromLang] === text.toLowerCase())?.[lang];
  const text = c.req.param('text');
  return c.json({
    translation: lookUp(text) ?? text.replace(/\p{L}+/gu, (word) => lookUp(word) ?? word),
  });
});

const isLanguage = (code: string): code is keyof (typeof phrases)[number] =>
  Object.hasOwn(phrases[0], code);

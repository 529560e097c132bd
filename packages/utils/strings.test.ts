import {
  capitalizeSentence,
  getUrlParams,
  postWindowMessage,
  REGEXP,
  stringToNumber,
  toLowerCase,
  toTitleCase,
  toUpperCase,
} from '.';

test.each<[keyof typeof REGEXP, string[], string[]]>([
  ['NAME', ['', 'Müşerref Ñandú', 'Ёлка'], ['R2D2']],
  ['EMAIL', ['a.b@c-d.org', '"a b"@[1.2.3.4]'], ['a@b', 'a..b@c.org', 'a b@c.org', 'a@b.o', '']],
  ['ADDRESS', ['Calle 5 #2-3 (B)'], ['a\\b']],
  ['PASSWORD', ['secret', 'şifre1234567'], ['short', 'thirteen13131', 'ñandues', 'two words']],
  ['POSTAL_CODE', ['SW1A 1AA'], ['']],
  ['CONTAINS_NUMBER', ['a1b'], ['ab', 'a\n1']],
])('the pattern %s accepts only valid texts', (name, accepted, refused) => {
  const fits = (text: string) => new RegExp(REGEXP[name]).test(text);
  expect(accepted.filter(fits)).toEqual(accepted);
  expect(refused.filter(fits)).toEqual([]);
});

test.each([
  ['tr', 'İngilizce ışık', 'İNGİLİZCE IŞIK', 'ingilizce ışık'],
  ['en', 'Irish English', 'IRISH ENGLISH', 'irish english'],
  [undefined, 'Irish English', 'IRISH ENGLISH', 'irish english'],
])('letters change their case by the rules of "%s"', (language, text, capitals, small) => {
  expect(toUpperCase(text, language)).toBe(capitals);
  expect(toLowerCase(capitals, language)).toBe(small);
});

test('strings are converted to titles and numbers', () => {
  expect([capitalizeSentence('iptal', 'tr'), capitalizeSentence('idea')]).toEqual([
    'İptal',
    'Idea',
  ]);
  expect(toTitleCase('FREQUENT study-PLAN')).toBe('Frequent Study-plan');
  expect([' 42 ', '42a', '', undefined].map(stringToNumber)).toEqual([42, '42a', 0, undefined]);
});

test('a page reads its query parameters and posts messages to its parent page', () => {
  const page = window as unknown as Record<string, unknown>;
  const messages: unknown[] = [];
  const target = { postMessage: (message: unknown) => messages.push(message) };
  page.ReactNativeWebView = target;
  postWindowMessage({ type: 'lost' });
  page.parent = target;
  postWindowMessage({ type: 'Height', height: 5 });
  expect(messages).toEqual([{ type: 'Height', height: 5 }, '{"type":"Height","height":5}']);

  expect(getUrlParams()).toEqual({});
  page.location = { search: '?a=1&b=true&c=x&d=&e' };
  expect(getUrlParams()).toEqual({ a: 1, b: true, c: 'x', d: 0, e: undefined });
});

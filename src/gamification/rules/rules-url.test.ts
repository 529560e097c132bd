import { getRulesUrl } from './rules-url';

test.each([
  ['pt', 'leagues', 'PT/index.html#leagues'],
  ['th', undefined, 'EN/intro.html'],
  ['tr', '', 'TR/intro.html'],
  ['es', 'a b#"', 'ES/index.html#a%20b%23%22'],
])('the URL of the rules in "%s" at section %p', (language, section, page) => {
  expect(getRulesUrl('https://rules', language, section)).toBe(`https://rules/${page}`);
});

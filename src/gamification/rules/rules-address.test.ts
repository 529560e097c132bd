import { rulesAddress } from './rules-address';

test.each([
  ['pt', 'leagues', 'PT/index.html#leagues'],
  ['th', undefined, 'EN/intro.html'],
  ['tr', '', 'TR/intro.html'],
  ['es', 'a b#"', 'ES/index.html#a%20b%23%22'],
])('rules in "%s", section %p', (language, section, page) => {
  expect(rulesAddress('https://rules', language, section)).toBe(`https://rules/${page}`);
});

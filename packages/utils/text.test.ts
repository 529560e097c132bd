import { isAnswerCorrect, localeOf, pipe, trimToMaxChars } from '.';

test.each([
  ['abcdefghij', 10, 'abcdefg...'],
  ['abcdefg', 10, 'abcdefg'],
  ['abcdefghijklm', 10, 'abcdefg...'],
])('%s limited to %d characters is %s', (text, max, result) => {
  expect(trimToMaxChars(text, max)).toBe(result);
});

test('pipe runs functions from left to right', () => {
  const add = (a: number, b: number) => a + b;
  expect(pipe(add, (sum) => sum * 10, String)(1, 2)).toBe('30');
});

test.each([
  ['tr', 'tr'],
  ['pt_BR', 'pt-BR'],
  ['', undefined],
  [null, undefined],
  ['no language', undefined],
])('the language "%s" becomes the locale %s', (language, locale) => {
  expect(localeOf(language)).toBe(locale);
});

test.each([
  ['a word that the keyboard suggested', 'Menu ', 'menu'],
  ["an iPhone's apostrophe", 'don’t', "don't"],
  ["an iPhone's quotes and dots", '“so…”', '"so..."'],
  ["an iPhone's quotes in Spain", '«so…»', '"so..."'],
  ['the accent of a Spanish keyboard', 'I´d', "I'd"],
  ['the other accent of a Portuguese keyboard', 'don`t', 'don’t'],
  ['an apostrophe that counts as a letter', 'donʼt', "don't"],
  ['the small "I" of a Turkish keyboard', 'ı think ı know', 'I think I know'],
  ['the capital "i" of a Turkish keyboard', 'İt İS', 'It is'],
  ['a combining accent of a Vietnamese keyboard', 'cafe\u0301', 'café'],
  ["an editor's non-breaking space", 'look for', 'look\u00a0for'],
  ["an editor's non-breaking hyphen", 'check-in', 'check\u2011in\u200b'],
  ["an editor's minus sign", '-5', '\u22125'],
  ["an editor's double space", 'main course', 'main  course'],
])('%s counts as correct', (_, answer, expected) => {
  expect(isAnswerCorrect(answer, expected)).toBe(true);
});

test.each([
  ['menu.', 'menu'],
  ['menu´', 'menu'],
  ['aple', 'apple'],
  ['main  course', 'main course'],
  ['cafe', 'café'],
  ['nº', 'no'],
  ['its', "it's"],
  ['well known', 'well-known'],
  ['', 'menu'],
  [undefined, undefined],
])('%j is wrong if %j is expected', (answer, expected) => {
  expect(isAnswerCorrect(answer, expected)).toBe(false);
});

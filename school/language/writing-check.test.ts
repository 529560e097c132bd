import { checkWriting } from './writing-check';

const correct = (text: string) =>
  checkWriting(text).reduceRight(
    (rest, { mistakeTextFromIndex: from, mistakeTextToIndex: to, suggestions }) =>
      rest.slice(0, from) + suggestions.suggestion[0].text + rest.slice(to + 1),
    text,
  );

test.each([
  ['I saw teh cat', 'I saw the cat'],
  ['😀 he go to a old house.', '😀 he goes to an old house.'],
  ["she don't like me. i am agree.", "She doesn't like me. I agree."],
  ["We didn't went there since two years.", "We didn't go there for two years."],
  ['I have much friends and I enjoy to read.', 'I have many friends and I enjoy reading.'],
  ['I have 25 years.', 'I am 25 years old.'],
])('"%s" becomes "%s"', (text, right) => {
  expect(correct(text)).toBe(right);
});

test.each([
  'An hour ago, a university student told us an honest story.',
  'On Monday I was in an English class. She goes there every day, and I like it.',
  'You and I are friends. What is it? They were happy, and he had had enough.',
  'Does she like it? I helped him go home.',
  'I have 10 years of experience, and I drink more water.',
])('"%s" has no mistake', (text) => {
  expect(checkWriting(text)).toEqual([]);
});

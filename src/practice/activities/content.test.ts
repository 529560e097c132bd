import { contentNameOf, contentPath, readIdioms, readNews } from './content';

const article = { type: 'dailynewsarticle', title: 'A fox', shortdesc: 'On a train' };
const question = {
  type: 'dailynewsmc',
  question: 'Where?',
  answers: [
    { answer: 'On a train', correct: 'yes' },
    { answer: 'On a bus', correct: 'true' },
  ],
};

test('only entries with an article count as news, and only "yes" marks an answer as right', () => {
  const [read, ...more] = readNews([
    { type: 'advert', slides: [] },
    { type: 'dailynews2', slides: [{ type: 'video' }, question, article] },
  ]);
  expect(more).toEqual([]);
  expect(read).toMatchObject({ title: 'A fox', shortDescription: 'On a train' });
  expect(read.questions[0].answers.map(({ isCorrect }) => isCorrect)).toEqual([true, false]);
});

test('an article without its text, or a question without a right answer, is left out and reported once', () => {
  const report = jest.spyOn(console, 'error').mockImplementation();
  const unsolvable = { ...question, answers: [{ answer: 'On a bus', correct: 'no' }] };
  const read = () =>
    readNews([
      { type: 'dailynews', slides: [question] },
      { type: 'dailynews', slides: [article, unsolvable, question] },
    ]);
  read();
  const [{ questions }, ...more] = read();
  expect(more).toEqual([]);
  expect(questions).toHaveLength(1);
  expect(report).toHaveBeenCalledTimes(1);
});

test('content without any article throws an error', () => {
  jest.spyOn(console, 'error').mockImplementation();
  expect(() => readNews([{ type: 'dailynews', slides: [question] }])).toThrow();
  expect(() => readIdioms({ slides: [article] })).toThrow();
});

test.each(['', 'no address', 'https://a.example/?p=1', 'https://a.example/?q='])(
  'the URL "%s" is rejected because it names no content',
  (url) => expect(() => contentNameOf({ id: 1, url })).toThrow(),
);

test.each([
  ['2026/june 1', '/news/2026/june%201'],
  ['a?b#c', '/news/a%3Fb%23c'],
  ['%2e%2e/x', '/news/%252e%252e/x'],
  ['..\\x', '/news/..%5Cx'],
  ['.\t./x', '/news/.%09./x'],
])('the content name "%s" cannot leave its folder', (name, path) => {
  expect(new URL(`https://a.example/news/${contentPath(name)}`).href).toBe(
    `https://a.example${path}`,
  );
});

test.each(['..', '.', 'a/../../b'])('the content name "%s" is rejected', (name) => {
  expect(() => contentPath(name)).toThrow();
});

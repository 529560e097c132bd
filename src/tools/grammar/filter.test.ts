import { filterTopics } from './filter';

const topics = ['Present perfect', 'Conditionals: if …', 'Who (or whom)?'].map((topicName, id) => ({
  id,
  topicName,
  topicUrl: 'x',
}));

test.each([
  ['PRESENT', [0]],
  ['Perfect ', [0]],
  ['İf ...', [1]],
  ['(', [2]],
  ['.', [1]],
  ['', [0, 1, 2]],
])('the filter "%s" finds the topics %j', (text, found) => {
  expect(filterTopics(topics, text).map(({ id }) => id)).toEqual(found);
});

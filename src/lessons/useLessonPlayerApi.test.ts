import { withoutSecondWriting } from './useLessonPlayerApi';

test.each([
  ['A', ['mc', 'writing', 'writing'], 2],
  ['A', ['writing', 'writing', 'writing'], 2],
  ['A', ['mc', 'writing'], 2],
  ['A', ['writing'], 1],
  ['A', [], 0],
  ['3', ['writing', 'writing'], 2],
])('lesson %s with the slides %j keeps %s of them', (lesson, types, count) => {
  const slides = types.map((type, index) => ({ slide: index + 1, type }));
  expect(withoutSecondWriting({ id: '1', lesson, slides }).slides).toHaveLength(count);
});

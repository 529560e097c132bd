import { withRightOne } from './lesson';

test.each([
  ['yes', [false, true]],
  ['no', [true, true]],
])('if the second of two answers is marked "%s", these are accepted: %j', (correct, right) => {
  const answers = withRightOne([{ answer: 'one' }, { answer: 'two', correct }]);
  expect(answers.map((answer) => answer.correct === 'yes')).toEqual(right);
});

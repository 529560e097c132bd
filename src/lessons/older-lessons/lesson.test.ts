import { withRightOne } from './lesson';

test.each([
  ['yes', [false, true]],
  ['no', [true, true]],
])('with an answer marked "%s" these let the student go on: %j', (correct, right) => {
  const answers = withRightOne([{ answer: 'one' }, { answer: 'two', correct }]);
  expect(answers.map((answer) => answer.correct === 'yes')).toEqual(right);
});

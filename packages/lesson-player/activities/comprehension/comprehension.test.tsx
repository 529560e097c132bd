import { screen } from '@testing-library/react-native';
import { has, play, press, wait } from '../testing';

jest.useFakeTimers();

const type = 'ComprehensionChoose';
const answer = (option: string) => press(option, 'Check');
const goOn = () => {
  press('Next');
  wait(800);
};

const steps = [1, 2, 3].map((number) => ({
  text: `Question ${number}`,
  answer: `Right ${number}`,
  // The content service sends some options as numbers, although their type is `string`.
  options: [`Wrong ${number}`, 12 as unknown as string],
  feedback: `Because ${number}`,
}));

test('a question that was answered wrong comes back after the others', () => {
  play({ type, steps });
  expect(has('12')).toBe(true);
  answer('Wrong 1');
  wait(499);
  expect(has('Next')).toBe(false);
  wait(1);
  expect(screen.queryByText('Because 1')).toBeNull();
  goOn();
  for (const number of [2, 3, 1]) {
    screen.getByText(`Question ${number}`);
    answer(`Right ${number}`);
    wait(500);
    screen.getByText(`Because ${number}`);
    goOn();
  }
  wait(1000);
  screen.getByText('2 / 2');
});

test('the last open question is repeated with its options in the same order', () => {
  play({ type, steps: [steps[0]] });
  const options = () => screen.getAllByText(/Right|Wrong/).map(({ props }) => props.children);
  const before = options();
  answer('Wrong 1');
  wait(500);
  goOn();
  expect(options()).toEqual(before);
  answer('Right 1');
  wait(500);
  screen.getByText('Because 1');
});

test.each([
  ['the options and the answer are translated', { optionsTranslation: ['Nieve'] }, 'Lluvia'],
  ['only the answer is translated', {}, 'Rain'],
])('true beginners can choose the right answer if %s', (_, translated, right) => {
  const step = { answer: 'Rain', answerTranslation: 'Lluvia', options: ['Snow'], ...translated };
  play({ type: 'ComprehensionImage1', trueBeginner: true, steps: [step] });
  answer(right);
  wait(800);
  goOn();
  wait(1000);
  screen.getByText('2 / 2');
});

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { View } from 'react-native';
import type { ActivitySlide } from '../../content/slide';
import { LessonPlayerProvider } from '../../provider';
import { ActivityProvider, useActivityContext } from '../../state';
import { ComprehensionChoose, ComprehensionImage1 } from './Comprehension';

jest.useFakeTimers();

let lesson: ReturnType<typeof useActivityContext>;
const Lesson = ({ Activity }: { Activity: () => React.JSX.Element }) => {
  const now = useActivityContext();
  useEffect(() => {
    lesson = now;
  });
  return <View key={now.currentIndex}>{now.currentActivity.steps && <Activity />}</View>;
};
const open = (slide: ActivitySlide, Activity = ComprehensionChoose) =>
  render(
    <LessonPlayerProvider config={{}}>
      <ActivityProvider slides={[{ type: 'TITLE' }, slide]} bookmark={1}>
        <Lesson Activity={Activity} />
      </ActivityProvider>
    </LessonPlayerProvider>,
  );
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const answer = (option: string) => {
  press(option);
  press('Check');
};
const goOn = () => {
  press('Next');
  wait(800);
};

const steps = [1, 2, 3].map((number) => ({
  text: `Question ${number}`,
  answer: `Right ${number}`,
  // Services may write numbers as such.
  options: [`Wrong ${number}`, 12 as unknown as string],
  feedback: `Because ${number}`,
}));

test('a question that was answered wrong comes back after the others', () => {
  open({ steps });
  screen.getByRole('button', { name: '12' });
  answer('Wrong 1');
  wait(499);
  expect(screen.queryByRole('button', { name: 'Next' })).toBeNull();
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
  expect(lesson).toMatchObject({ isCurrentActivityComplete: true, activityVisibility: false });
});

test('the only question left is asked again, with its options as they were', () => {
  open({ steps: [steps[0]] });
  const options = () => screen.getAllByText(/Right|Wrong/).map(({ props }) => props.children);
  const before = options();
  answer('Wrong 1');
  wait(500);
  goOn();
  expect(options()).toEqual(before);
  answer('Right 1');
  wait(500);
  expect(lesson.isCurrentActivityComplete).toBe(true);
});

test('an answer that the student leaves behind marks nothing', () => {
  open({ steps });
  answer('Wrong 1');
  act(() => lesson.goPrevActivity());
  act(() => lesson.goNextActivity());
  expect(lesson.currentIndex).toBe(1);
  wait(1000);
  expect(lesson.isCurrentStepComplete).toBe(false);
});

test.each([
  ['both translations', { optionsTranslation: ['Nieve'] }, 'Lluvia'],
  ['one of them only', {}, 'Rain'],
])('a true beginner with %s has a right option', (_, translated, right) => {
  const step = { answer: 'Rain', answerTranslation: 'Lluvia', options: ['Snow'], ...translated };
  open({ trueBeginner: true, steps: [step] }, ComprehensionImage1);
  answer(right);
  wait(800);
  expect(lesson.isCurrentActivityComplete).toBe(true);
});

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { ContinueButtonType } from './continue-button-type';
import { SlideAnimator } from './SlideAnimator';

jest.useFakeTimers();

const Slides = () => {
  const [visit, setVisit] = useState(1);
  return (
    <SlideAnimator
      visit={visit}
      nextSlide={() => setVisit(visit + 1)}
      isAnimated
      buttonState={ContinueButtonType.SIMPLE}
    >
      <Text>Slide {visit}</Text>
    </SlideAnimator>
  );
};

test('a double tap on "Continue" does not skip the slide that is just appearing', () => {
  render(<Slides />);
  const pressContinue = (ms: number) => {
    fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
    act(() => jest.advanceTimersByTime(ms));
  };
  pressContinue(300);
  pressContinue(1000);
  screen.getByText('Slide 2');
  pressContinue(1000);
  screen.getByText('Slide 3');
});

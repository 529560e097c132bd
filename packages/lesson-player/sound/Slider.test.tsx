import { fireEvent, render, screen } from '@testing-library/react-native';
import { Slider } from './Slider';

test('the slider seeks at once for a screen reader, and on release for a finger', () => {
  const move = jest.fn();
  render(<Slider value={0} onRelease={move} accessibilityLabel="Position" />);
  const send = (name: string, value: number) =>
    fireEvent(screen.getByLabelText('Position'), `RNCSlider${name}`, { nativeEvent: { value } });
  send('ValueChange', 0.1);
  expect(move.mock.calls).toEqual([[0.1]]);
  send('SlidingStart', 0.1);
  send('ValueChange', 0.5);
  send('SlidingComplete', 0.6);
  expect(move.mock.calls).toEqual([[0.1], [0.6]]);
});

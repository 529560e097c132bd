import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ImageRetry } from './ImageRetry';

test.each([
  [undefined, 3],
  [0, 1],
])('with numRetries %s a broken picture is asked for %i times', (numRetries, times) => {
  render(
    <ImageRetry testID="picture" source={{ uri: 'http://x/y.jpg' }} numRetries={numRetries} />,
  );
  const pictures = new Set();
  for (let failures = 0; failures < 5; failures++) {
    const picture = screen.getByTestId('picture');
    pictures.add(picture);
    fireEvent(picture, 'error');
  }
  expect(pictures.size).toBe(times);
});

test('a picture that was lost comes with the connection', () => {
  render(<ImageRetry testID="picture" source={{ uri: 'http://x/y.jpg' }} numRetries={0} />);
  const lost = screen.getByTestId('picture');
  fireEvent(lost, 'error');
  act(() => onlineManager.setOnline(false));
  expect(screen.getByTestId('picture')).toBe(lost);
  act(() => onlineManager.setOnline(true));
  expect(screen.getByTestId('picture')).not.toBe(lost);
});

import { fireEvent, render, screen } from '@testing-library/react-native';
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

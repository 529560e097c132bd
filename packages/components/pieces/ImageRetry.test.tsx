import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { RequiredImages } from '../states/RequiredImages';
import { ImageRetry } from './ImageRetry';

test.each([
  [undefined, 3],
  [0, 1],
])('with numRetries %s, a broken image is requested %i times', (numRetries, times) => {
  render(
    <ImageRetry testID="picture" source={{ uri: 'http://x/y.jpg' }} numRetries={numRetries} />,
  );
  const images = new Set();
  for (let failures = 0; failures < 5; failures++) {
    const image = screen.getByTestId('picture');
    images.add(image);
    fireEvent(image, 'error');
  }
  expect(images.size).toBe(times);
});

test('a failed image is requested again when the device is back online', () => {
  render(<ImageRetry testID="picture" source={{ uri: 'http://x/y.jpg' }} numRetries={0} />);
  const failedImage = screen.getByTestId('picture');
  fireEvent(failedImage, 'error');
  act(() => onlineManager.setOnline(false));
  expect(screen.getByTestId('picture')).toBe(failedImage);
  act(() => onlineManager.setOnline(true));
  expect(screen.getByTestId('picture')).not.toBe(failedImage);
});

test('one press retries all failed images of a question', () => {
  const names = ['cat', 'dog', 'fish'];
  const { rerender } = render(
    <RequiredImages>
      {names.map((name) => (
        <ImageRetry key={name} testID={name} source={{ uri: name }} numRetries={0} />
      ))}
    </RequiredImages>,
  );
  const [cat, dog, fish] = names.map((name) => screen.getByTestId(name));
  fireEvent(cat, 'error');
  fireEvent(dog, 'error');
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByTestId('cat')).not.toBe(cat);
  expect(screen.getByTestId('dog')).not.toBe(dog);
  expect(screen.getByTestId('fish')).toBe(fish);
  fireEvent(screen.getByTestId('cat'), 'error');
  screen.getByRole('button', { name: 'Try again' });
  // The next question has no failed images, so the retry button disappears.
  rerender(<RequiredImages>{null}</RequiredImages>);
  expect(screen.queryByRole('button')).toBeNull();
});

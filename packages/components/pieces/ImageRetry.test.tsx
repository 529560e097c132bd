import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { NeededPictures } from '../states/NeededPictures';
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

test('pictures that a question needs are asked for again by one press, until all are there', () => {
  const names = ['cat', 'dog', 'fish'];
  const { rerender } = render(
    <NeededPictures>
      {names.map((name) => (
        <ImageRetry key={name} testID={name} source={{ uri: name }} numRetries={0} />
      ))}
    </NeededPictures>,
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
  // The next question has others.
  rerender(<NeededPictures>{null}</NeededPictures>);
  expect(screen.queryByRole('button')).toBeNull();
});

import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { LessonImage } from '../frame';
import { LessonPlayerProvider } from '../provider';
import { preloadImage, useImage } from './images';

test('a preloaded image has its size from the first render', async () => {
  await preloadImage('market.jpg');
  const sizes: unknown[] = [];
  renderHook(() => sizes.push(useImage('market.jpg').size));
  expect(sizes[0]).toEqual({ width: 320, height: 240 });
});

test.each([
  ['a press', () => fireEvent.press(screen.getByRole('button', { name: 'Try again' }))],
  [
    'a new connection',
    () => {
      onlineManager.setOnline(false);
      onlineManager.setOnline(true);
    },
  ],
])('an image that fails to load shows an error, and %s retries', async (way, goOn) => {
  jest.useFakeTimers();
  const getSize = jest.spyOn(Image, 'getSize');
  getSize.mockImplementation((_, _found, fail) => fail?.(new Error('No connection')));
  render(
    <LessonPlayerProvider config={{}}>
      <LessonImage imageUrl={`${way}.jpg`} />
    </LessonPlayerProvider>,
  );
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  screen.getByText('Check your connection and try again.');
  getSize.mockImplementation((_, found) => found?.(320, 240));
  await act(async () => goOn());
  expect(screen.queryByText(/connection/)).toBeNull();
});

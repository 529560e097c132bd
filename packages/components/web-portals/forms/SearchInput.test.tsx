import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SearchInput } from './SearchInput';

test('a search starts when typing pauses, but not after the field has unmounted', () => {
  jest.useFakeTimers();
  const search = jest.fn();
  const { unmount } = render(
    <SearchInput disabled={false} placeholder="Find" onSearch={(text) => search(text)} />,
  );
  const field = screen.getByLabelText('Find');
  const type = (text: string, pause: number) => {
    fireEvent.changeText(field, text);
    act(() => jest.advanceTimersByTime(pause));
  };
  act(() => jest.advanceTimersByTime(300));
  type('a', 200);
  type('an', 200);
  type('ana', 299);
  expect(search.mock.calls).toEqual([['']]);
  act(() => jest.advanceTimersByTime(1));
  fireEvent.press(screen.getByRole('button', { name: 'Clear' }));
  act(() => jest.advanceTimersByTime(300));
  expect(search.mock.calls).toEqual([[''], ['ana'], ['']]);
  expect(screen.queryByRole('button')).toBeNull();
  fireEvent.changeText(field, 'late');
  unmount();
  jest.advanceTimersByTime(1000);
  expect(search).toHaveBeenCalledTimes(3);
});

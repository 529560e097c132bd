import { renderHook } from '@testing-library/react-native';
import { useDidUpdateEffect } from './useDidUpdateEffect';

test('`useDidUpdateEffect` skips the first render and cleans up after each change', () => {
  const calls: string[] = [];
  const { rerender, unmount } = renderHook(
    ({ value }: { value: string }) =>
      useDidUpdateEffect(() => {
        calls.push(value);
        return () => void calls.push(`no ${value}`);
      }, [value]),
    { initialProps: { value: 'a' } },
  );
  rerender({ value: 'a' });
  rerender({ value: 'b' });
  rerender({ value: 'c' });
  unmount();
  expect(calls).toEqual(['b', 'no b', 'c', 'no c']);
});

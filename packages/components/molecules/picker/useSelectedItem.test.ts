import { act, renderHook } from '@testing-library/react-native';
import { useSelectedItem } from './useSelectedItem';

test('a selection survives an equal list of items, and is reset by a different one', () => {
  const { result, rerender } = renderHook(
    ({ values }: { values: string[] }) =>
      useSelectedItem(
        values.map((value) => ({ value, label: value.toUpperCase() })),
        'a',
      ),
    { initialProps: { values: ['a', 'b'] } },
  );
  act(() => result.current[1]({ value: 'b', label: 'B' }));
  rerender({ values: ['a', 'b'] });
  expect(result.current[0]?.value).toBe('b');
  rerender({ values: ['a', 'b', 'c'] });
  expect(result.current[0]?.value).toBe('a');
});

import { act, renderHook } from '@testing-library/react-native';
import { useSingleFlight } from '.';

test('further calls are ignored until the first one settles, even if it fails', async () => {
  const ends: (() => void)[] = [];
  const send = jest.fn(
    (_text: string) => new Promise<void>((_, fail) => ends.push(() => fail(new Error('offline')))),
  );
  const { result } = renderHook(() => useSingleFlight(send));
  const [run] = result.current;

  let first!: Promise<unknown>;
  act(() => {
    first = run('one');
    void run('two');
  });
  expect(send.mock.calls).toEqual([['one']]);
  expect(result.current[1]).toBe(true);

  await act(async () => {
    ends[0]();
    await expect(first).rejects.toThrow('offline');
  });
  expect(result.current[1]).toBe(false);
  act(() => void run('three').catch(() => undefined));
  expect(send).toHaveBeenLastCalledWith('three');
});

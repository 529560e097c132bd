import { act, renderHook } from '@testing-library/react-native';
import { useCountdown, useFormattedCountdown } from './countdown';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const advance = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

test('a countdown ends at zero and calls onFinish once, a second later', () => {
  const onFinish = jest.fn();
  const { result } = renderHook(() => useCountdown({ timeoutMs: 2999, enabled: true, onFinish }));
  expect(result.current.countdown).toBe(2);
  advance(2);
  expect(result.current.finished).toBe(true);
  expect(onFinish).not.toHaveBeenCalled();
  advance(5);
  expect(onFinish).toHaveBeenCalledTimes(1);
  act(() => result.current.restart());
  advance(1);
  expect(result.current.countdown).toBe(1);
});

test('a looping countdown shows zero for a second and starts again', () => {
  const onFinish = jest.fn();
  const { result } = renderHook(() =>
    useCountdown({ timeoutMs: 1000, enabled: true, loop: true, onFinish }),
  );
  const values = [result.current.countdown];
  for (let second = 0; second < 4; second++) {
    advance(1);
    values.push(result.current.countdown);
  }
  expect(values).toEqual([1, 0, 1, 0, 1]);
  expect(onFinish).not.toHaveBeenCalled();
});

test.each([
  [90_061, ['01', '01', '01', '01']],
  [100 * 86_400 + 59, ['100', '00', '00', '59']],
])('%d seconds are split into days, hours, minutes and seconds', (seconds, parts) => {
  const { result } = renderHook(() => useFormattedCountdown({ timeoutMs: seconds * 1000 }));
  const { days, hours, minutes, seconds: rest } = result.current;
  expect([days, hours, minutes, rest]).toEqual(parts);
});

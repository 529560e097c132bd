import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'jotai';
import { usePersistEnvironment } from './environment';

const start = () => {
  const seen: unknown[] = [];
  const rendered = renderHook(
    () => {
      const [environment, setEnvironment] = usePersistEnvironment();
      if (seen.at(-1) !== environment) seen.push(environment);
      return { environment, setEnvironment };
    },
    { wrapper: Provider },
  );
  return { ...rendered, seen };
};

beforeEach(() => AsyncStorage.clear());

test.each([
  ['nothing', null, 'prod'],
  ['a JSON string', '"stg"', 'stg'],
  ['an unquoted string', 'stg', 'stg'],
  ['null', 'null', 'prod'],
])('with %s stored, the app starts in the right environment', async (_, stored, expected) => {
  if (stored) await AsyncStorage.setItem('ENVIRONMENT', stored);
  const { result, seen } = start();
  await waitFor(() => expect(result.current.environment).toBe(expected));
  expect(seen).toEqual([expected]);
  await waitFor(async () =>
    expect(await AsyncStorage.getItem('ENVIRONMENT')).toBe(`"${expected}"`),
  );
});

test('a change of the environment survives a restart', async () => {
  const { result, unmount } = start();
  await waitFor(() => expect(result.current.environment).toBe('prod'));
  act(() => result.current.setEnvironment('stg'));
  expect(result.current.environment).toBe('stg');
  unmount();
  const next = start();
  await waitFor(() => expect(next.result.current.environment).toBe('stg'));
});

test('the app starts in production if reading the storage fails', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValueOnce(new Error('The disk is full'));
  const { result } = start();
  await waitFor(() => expect(result.current.environment).toBe('prod'));
});

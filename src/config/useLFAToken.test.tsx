import { getAttestationToken } from '@talkvane/platform';
import { renderHook } from '@testing-library/react-native';
import { useLFAToken } from './useLFAToken';

const mockReportAndShow = jest.fn();

jest.mock('@talkvane/platform', () => ({
  ...jest.requireActual('@talkvane/platform'),
  getAttestationToken: jest.fn(),
}));
jest.mock('@talkvane/components', () => ({
  reportAndShowError: () => mockReportAndShow(),
}));

const mockTokens = (...tokens: (string | Error)[]) => {
  const mock = jest.mocked(getAttestationToken).mockReset();
  for (const token of tokens) {
    if (token instanceof Error) mock.mockRejectedValueOnce(token);
    else mock.mockResolvedValueOnce(token);
  }
};

/** Returns the token, and how long the request took. */
const requestToken = async (getLFAToken: () => Promise<string>) => {
  const started = Date.now();
  const result = getLFAToken().then((token) => ({ token, waitedMs: Date.now() - started }));
  await jest.runAllTimersAsync();
  return result;
};

beforeEach(() => {
  jest.useFakeTimers();
  mockReportAndShow.mockReset();
  jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => jest.useRealTimers());

test('an empty or repeated token is requested again, and five failures show an error unless `isSilent` is set', async () => {
  const { getLFAToken } = renderHook(useLFAToken).result.current;
  mockTokens('', 'first');
  expect(await requestToken(getLFAToken)).toEqual({ token: 'first', waitedMs: 1000 });
  mockTokens('first', 'first', 'second');
  expect(await requestToken(getLFAToken)).toEqual({ token: 'second', waitedMs: 3000 });
  expect(mockReportAndShow).not.toHaveBeenCalled();

  mockTokens(...Array(5).fill('second'));
  expect(await requestToken(getLFAToken)).toEqual({ token: '', waitedMs: 15_000 });
  expect(mockReportAndShow).toHaveBeenCalledTimes(1);

  const silent = renderHook(() => useLFAToken({ isSilent: true })).result.current;
  mockTokens(...Array(5).fill(new Error('Refused')));
  expect(await requestToken(silent.getLFAToken)).toMatchObject({ token: '' });
  expect(mockReportAndShow).toHaveBeenCalledTimes(1);
});

test.each([new Error('Offline'), ''])(
  'a failed try (%s) shows an error and is repeated at once',
  async (failure) => {
    const { getLFAToken } = renderHook(useLFAToken).result.current;
    mockTokens('first');
    await requestToken(getLFAToken);
    mockTokens(failure, 'token');
    expect(await requestToken(getLFAToken)).toEqual({ token: 'token', waitedMs: 0 });
    expect(mockReportAndShow).toHaveBeenCalledTimes(1);
  },
);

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

const answers = (...tokens: (string | Error)[]) => {
  const ask = jest.mocked(getAttestationToken).mockReset();
  for (const token of tokens) {
    if (token instanceof Error) ask.mockRejectedValueOnce(token);
    else ask.mockResolvedValueOnce(token);
  }
};

/** Returns the token and the time that the request took. */
const ask = async (getLFAToken: () => Promise<string>) => {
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

test('if the service repeats a token, another is requested, and five failures show an error unless silent', async () => {
  const { getLFAToken } = renderHook(useLFAToken).result.current;
  answers('', 'first');
  expect(await ask(getLFAToken)).toEqual({ token: 'first', waitedMs: 1000 });
  answers('first', 'first', 'second');
  expect(await ask(getLFAToken)).toEqual({ token: 'second', waitedMs: 3000 });
  expect(mockReportAndShow).not.toHaveBeenCalled();

  answers(...Array(5).fill('second'));
  expect(await ask(getLFAToken)).toEqual({ token: '', waitedMs: 15_000 });
  expect(mockReportAndShow).toHaveBeenCalledTimes(1);

  const silent = renderHook(() => useLFAToken({ isSilent: true })).result.current;
  answers(...Array(5).fill(new Error('Refused')));
  expect(await ask(silent.getLFAToken)).toMatchObject({ token: '' });
  expect(mockReportAndShow).toHaveBeenCalledTimes(1);
});

test.each([new Error('Offline'), ''])(
  'a failed try (%s) shows an error and is repeated at once',
  async (failure) => {
    const { getLFAToken } = renderHook(useLFAToken).result.current;
    answers('first');
    await ask(getLFAToken);
    answers(failure, 'token');
    expect(await ask(getLFAToken)).toEqual({ token: 'token', waitedMs: 0 });
    expect(mockReportAndShow).toHaveBeenCalledTimes(1);
  },
);

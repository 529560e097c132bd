import { fetchInTime } from './patient-fetch';

const never = (_address: unknown, init?: RequestInit) =>
  new Promise<never>((_done, fail) => {
    const stop = () => fail(new DOMException('Aborted', 'AbortError'));
    if (init?.signal?.aborted) stop();
    init?.signal?.addEventListener('abort', stop);
  });

test.each([
  ['nobody answers in time', undefined, 10],
  ['the caller has given up', AbortSignal.abort(), 60_000],
  ['the caller gives up meanwhile', 'later', 60_000],
])('a request ends when %s', async (_when, signal, patienceMs) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(never);
  const caller = new AbortController();
  const answer = fetchInTime(
    'http://school.localhost',
    { signal: signal === 'later' ? caller.signal : (signal as AbortSignal | undefined) },
    patienceMs,
  );
  caller.abort();
  await expect(answer).rejects.toThrow('Aborted');
});

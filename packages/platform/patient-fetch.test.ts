import { tellDeviceService } from './device/service';
import { fetchInTime } from './patient-fetch';

const never = (_address: unknown, init?: RequestInit) =>
  new Promise<never>((_done, fail) => {
    const stop = () => fail(new DOMException('Aborted', 'AbortError'));
    if (init?.signal?.aborted) stop();
    init?.signal?.addEventListener('abort', stop);
  });

const headOnly = async (_address: unknown, init?: RequestInit) =>
  new Response(
    new ReadableStream({
      start: (body) =>
        init?.signal?.addEventListener('abort', () =>
          body.error(new DOMException('Aborted', 'AbortError')),
        ),
    }),
  );

test('a request ends when its answer breaks off', async () => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(headOnly);
  await expect(fetchInTime('http://school.localhost', {}, 10)).rejects.toThrow('Aborted');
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

test('whoever waits until an event is told of is not held up for good', async () => {
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'fetch').mockImplementation(never);
  const told = tellDeviceService('/events', {});
  await jest.advanceTimersByTimeAsync(5000);
  await told;
}, 1000);

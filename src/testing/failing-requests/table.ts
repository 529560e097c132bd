import { failureNames, type FailureName } from './failures';
import { runWithFailures, visit, type Line } from './visit';

/** `ALL_FAILURES=1` also lets each single request of a line fail in every possible way. */
const testsSingleRequests = !!process.env.ALL_FAILURES;

/** Leaves time for all attempts to recover. After a timeout, a test keeps running and disturbs the next. */
const LINE_TIMEOUT_MS = 300_000;

/** Skipped for requests that send something, because the server's usual response to them is empty, too. */
const EMPTY_RESPONSES: FailureName[] = ['an empty response', 'null', 'an unexpected record'];

/**
 * Runs each line once per bad response, with which the server responds to all of its requests. The app must
 * either work, or show a message and let the student continue.
 */
export const testLines = (lines: Record<string, Line>, names: FailureName[]) => {
  // Silences the console, because these tests make requests fail.
  beforeEach(() => {
    for (const method of ['error', 'warn'] as const) {
      jest.spyOn(console, method).mockImplementation(() => {});
    }
  });

  describe.each(Object.entries(lines))('%s', (_, line) => {
    test.each(names)(
      'all requests get %s',
      (name) => runWithFailures(line, { name }),
      LINE_TIMEOUT_MS,
    );

    if (!testsSingleRequests) return;
    test('each single request fails', async () => {
      const faults: string[] = [];
      for (const only of await visit(line)) {
        const expectsData = only.startsWith('GET');
        for (const name of failureNames) {
          if (!expectsData && EMPTY_RESPONSES.includes(name)) continue;
          await runWithFailures(line, { name, only }).catch((error) =>
            faults.push(`${only} gets ${name}: ${error}`),
          );
        }
      }
      expect(faults).toEqual([]);
    }, 10_800_000);
  });
};

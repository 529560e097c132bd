import { failureNames, type FailureName } from './failures';
import { runWithFailures, visit, type Line } from './visit';

/** With `ALL_FAILURES=1`, each request of a line also fails on its own, in every possible way. */
const testsSingleRequests = !!process.env.ALL_FAILURES;

/** Long enough for all retries in a test, because a test that times out keeps running and disturbs the next one. */
const LINE_TIMEOUT_MS = 300_000;

/**
 * Responses without data. They are only tested for `GET` requests, because other requests may succeed without
 * data.
 */
const EMPTY_RESPONSES: FailureName[] = ['an empty response', 'null', 'an unexpected record'];

/**
 * Creates a test for each line and each kind of failure in `names`. All requests of the line fail in this
 * way. The app must either work, or show a message and let the student continue.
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

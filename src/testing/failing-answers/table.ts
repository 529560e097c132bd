import { answerNames, type AnswerName } from './answers';
import { suffer, visit, type Line } from './visit';

/** With this in the environment each request of a line fails alone too, in every way there is. */
const isWhole = !!process.env.ALL_ANSWERS;

/** All the ways on of a line that fails: what runs on after its time would disturb the next. */
const LONGEST_MS = 300_000;

/** The school takes most things without a word, so to whoever sends something these say yes. */
const WORDLESS: AnswerName[] = ['nothing', 'null', 'another record'];

/**
 * Holds that every line ends in the working app, or in a message with a way on, when all that it
 * asks for gets one of the answers.
 */
export const testLines = (lines: Record<string, Line>, answers: AnswerName[]) => {
  // That requests fail is what these tests are about.
  beforeEach(() => {
    for (const method of ['error', 'warn'] as const) {
      jest.spyOn(console, method).mockImplementation(() => {});
    }
  });

  describe.each(Object.entries(lines))('%s', (_, line) => {
    test.each(answers)('all requests get %s', (answer) => suffer(line, { answer }), LONGEST_MS);

    if (!isWhole) return;
    test('each request fails alone', async () => {
      const faults: string[] = [];
      for (const only of await visit(line)) {
        const canTell = only.startsWith('GET');
        for (const answer of answerNames) {
          if (!canTell && WORDLESS.includes(answer)) continue;
          await suffer(line, { answer, only }).catch((error) =>
            faults.push(`${only} gets ${answer}: ${error}`),
          );
        }
      }
      expect(faults).toEqual([]);
    }, 10_800_000);
  });
};

/** A question, its right answer, then the wrong ones. */
export type Question = [question: string, right: string, ...wrong: string[]];

/** Sorted alphabetically, so that the position doesn't reveal the right answer. */
export const answersOf = ([, right, ...wrong]: Question) =>
  [right, ...wrong]
    .sort((a, b) => a.localeCompare(b))
    .map((answer) => ({ answer, correct: answer === right ? 'yes' : 'no' }));

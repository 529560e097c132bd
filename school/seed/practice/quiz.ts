/** A question, its right answer, then the wrong ones. */
export type Question = [question: string, right: string, ...wrong: string[]];

/** Answers in the order of the alphabet, so that their place gives nothing away. */
export const answersOf = ([, right, ...wrong]: Question) =>
  [right, ...wrong]
    .sort((a, b) => a.localeCompare(b))
    .map((answer) => ({ answer, correct: answer === right ? 'yes' : 'no' }));

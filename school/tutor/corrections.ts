import { findMistakes, withPlainQuotes } from '../language/writing-check';

const names =
  /(?<![@./])\b(english|spanish|portuguese|turkish|french|monday|tuesday|wednesday|thursday|friday|saturday|sunday)\b(?![@./]\w)/g;

const capitalize = (word: string) => word[0].toUpperCase() + word.slice(1);

const question =
  /^(?:(?:what|where|when|why|who|how)(?: (?:time|often|long|much|many \w+))? )?(?:do|does|did|is|are|was|were|can|could|will|would|should|have|has)(?:n't)? (?:I|you|he|she|it|we|they|there|my|your|the)\b[^.!?]*$/i;

/**
 * Fixes spaces, capital letters and punctuation before the check, so that the tutor doesn't complain about
 * them.
 */
const tidy = (text: string) =>
  withPlainQuotes(text)
    .trim()
    .replace(/\s+/g, ' ')
    .replace(/\bi\b/g, 'I')
    .replace(names, capitalize)
    .replace(/^\p{Ll}/u, capitalize)
    .replace(/[^.!?…]$/u, (last, _, all) => last + (question.test(all) ? '?' : '.'));

/** The corrected text with the reason for the first correction, or undefined if there is no mistake. */
export const correct = (text: string) => {
  let better = tidy(text);
  let why: string | undefined;
  // Repeats the check, because some mistakes are only found after others have been corrected.
  for (let round = 0; round < 3; round++) {
    const mistakes = findMistakes(better);
    why ??= mistakes[0]?.why;
    better = mistakes.reduceRight(
      (rest, { from, end, suggestions }) => rest.slice(0, from) + suggestions[0] + rest.slice(end),
      better,
    );
  }
  return why ? { better, why } : undefined;
};

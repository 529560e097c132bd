import { plainText } from '@talkvane/components';

/** A blank stands between "[[" and "]]" on one line. */
const BLANK = /\[\[(.*?)\]\]/g;
const ESCAPE = /%u([\da-f]{4})|%([\da-f]{2})/gi;

/** The texts between brackets as they are written, in their order. */
export const bracketed = (text = '') => Array.from(text.matchAll(BLANK), ([, inner]) => inner);

/** What a blank reads, however it was written: "don%27t" and "don&#39;t" are "don't". */
export const readable = (written: string) =>
  plainText(
    written.replace(ESCAPE, (_, unit?: string, byte?: string) =>
      String.fromCharCode(parseInt(unit ?? byte ?? '', 16)),
    ),
  );

/**
 * A text with something else at each blank, and the answers in that order. An empty blank could
 * never be filled, so it is left out.
 */
export const replaceBlanks = (text = '', blankFor: (index: number) => string) => {
  const answers: string[] = [];
  const replaced = text.replace(BLANK, (_, written: string) => {
    const answer = readable(written);
    return answer.trim() ? blankFor(answers.push(answer) - 1) : '';
  });
  return { text: replaced, answers };
};

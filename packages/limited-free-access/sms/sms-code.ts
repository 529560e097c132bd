import { normalizePunctuation } from '@talkvane/utils';

export const CODE_LENGTH = 6;

export type Entry = {
  code: string;
  /** The box to focus next, counted from 1. Undefined if the focus stays. */
  focus?: number;
  /**
   * The positions of deleted digits, in the order of their deletion. The next digit fills the last of them.
   */
  gaps?: number[];
};

/**
 * Replaces, deletes or appends a digit. If the student skips a box, the digit moves to the first empty one.
 */
const setValueByIndex = (code: string, box: number, value: string) => {
  if (code.length >= CODE_LENGTH) return code;
  const characters = [...code];
  characters[box - 1] = value;
  return characters.join('').slice(0, CODE_LENGTH);
};

const verifyNumberAndFocus = (code: string, box: number, typed: string): Entry => {
  const text = typed.slice(0, CODE_LENGTH);
  if (box === CODE_LENGTH) {
    if (text.length === CODE_LENGTH) return { code: text };
    return { code: setValueByIndex(code, box, text), focus: text ? undefined : box };
  }
  // Several digits at once were pasted, or filled in by the phone, so they are the whole code.
  if (text.length > 1)
    return { code: code.length > text.length && code.includes(text) ? code : text };
  if (!/^\d$/.test(text)) return { code: setValueByIndex(code, box, '') };
  return { code: setValueByIndex(code, box, text), focus: box + 1 };
};

/** Handles Backspace: deletes the box's digit, or the previous digit if the box is empty. */
const deleteDigit = ({ code, gaps = [] }: Entry, box: number, isCodeWrong: boolean): Entry => {
  const position = code.charAt(box - 1) ? box : box - 1;
  const remaining = isCodeWrong
    ? code.slice(0, position - 1) + code.slice(position)
    : setValueByIndex(code, position, '');
  return {
    code: remaining,
    focus: Math.max(box - 1, 1),
    gaps: remaining === code ? gaps : [...gaps, position],
  };
};

/**
 * Inserts a digit where the student last deleted one. Then focuses the next deleted position, or the first
 * empty box if there is none.
 */
const insertDigit = (code: string, gaps: number[], digit: string): Entry => {
  const index = gaps.at(-1)! - 1;
  const next = code.slice(0, index) + digit + code.slice(index);
  const remainingGaps = gaps.slice(0, -1);
  return {
    code: next,
    focus: remainingGaps.at(-1) ?? Math.min(next.length + 1, CODE_LENGTH),
    gaps: remainingGaps,
  };
};

/** Returns the new code after the text of a box has changed. An empty text means Backspace. */
export const enterInBox = (
  last: Entry,
  box: number,
  newText: string,
  isCodeWrong = false,
): Entry => {
  const text = normalizePunctuation(newText);
  const { code, focus, gaps = [] } = last;
  const currentDigit = code.charAt(box - 1);
  const digits = text.replace(/\D/g, '');
  const isPasted = digits.length > CODE_LENGTH && digits.startsWith(currentDigit);
  // If the box already has a digit, the new text replaces it.
  const typed =
    currentDigit && text.length === 2
      ? text.replace(currentDigit, '')
      : digits.slice(isPasted ? currentDigit.length : 0);
  // After a wrong code, a typed digit starts a new code. Backspace deletes one digit, but the whole code if
  // it is pressed in the first box.
  if (isCodeWrong && (text || box === 1)) return verifyNumberAndFocus('', 1, typed);
  if (!text) return deleteDigit(last, box, isCodeWrong);
  const isBeside = text.length === currentDigit.length + 1;
  if (gaps.length && box === focus && isBeside && /^\d$/.test(typed))
    return insertDigit(code, gaps, typed);
  return verifyNumberAndFocus(code, box, typed);
};

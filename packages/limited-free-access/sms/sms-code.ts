export const CODE_LENGTH = 6;

type Entry = {
  code: string;
  /** The box to go on in, counted from 1; absent when the student stays. */
  focus?: number;
};

/** The code has no gaps: what follows moves up, and what is written past the end joins it. */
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
  // Phones fill in a whole code where the student would type its first digit.
  if (text.length > 1)
    return { code: code.length > text.length && code.includes(text) ? code : text };
  if (!/^\d$/.test(text)) return { code: setValueByIndex(code, box, '') };
  return { code: setValueByIndex(code, box, text), focus: box + 1 };
};

/** What becomes of the code when the text of a box changes. */
export const enterInBox = (code: string, box: number, text: string, isRefused = false) => {
  const held = code.charAt(box - 1);
  const digits = text.replace(/\D/g, '');
  const isPasted = digits.length > CODE_LENGTH && digits.startsWith(held);
  // What is typed or pasted beside the digit in the box takes its place.
  const typed =
    held && text.length === 2 ? text.replace(held, '') : digits.slice(isPasted ? held.length : 0);
  // After a refused code the next one begins, wherever it is typed.
  return isRefused ? verifyNumberAndFocus('', 1, typed) : verifyNumberAndFocus(code, box, typed);
};

const TURKISH = 'ÇçĞğİıÖöŞşÜü';
const SPANISH = 'ÑñÁáÉéÍíÓóÚú';
const PORTUGUESE = 'ÃãÇçÕõ';
const RUSSIAN = 'А-яЁё';
const LETTERS = `a-zA-Z${TURKISH}${SPANISH}${PORTUGUESE}${RUSSIAN}`;

/** Patterns for valid input in forms. */
export const REGEXP = {
  NAME: new RegExp(`^[${LETTERS} ]*$`),
  EMAIL:
    /^([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(\[\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}\]|([a-zA-Z\d-]+\.)+[a-zA-Z]{2,})$/,
  ADDRESS: new RegExp(`^[${LETTERS}0-9 #;,./()&:-]*$`),
  PASSWORD: new RegExp(`^[a-zA-Z0-9${TURKISH}${RUSSIAN}]{6,12}$`),
  PHONE: /^\d*$/,
  POSTAL_CODE: /^[a-zA-Z\d -]{1,20}$/,
  CONTAINS_NUMBER: /^.*\d.*$/,
  NO_LETTERS: /^[^a-zA-Z]+$/,
  /** A string, so that callers can combine it with other patterns. */
  AT_LEAST_TWO_WORDS: '(\\w+)(\\s+)(\\w+)',
  /**
   * Use this pattern with `match`, not `test`. Because of the "g" flag, `test` would continue after the last
   * match.
   */
  LESSON_FORMAT_IN_TEXT: /\d+.\d+/g,
} as const;

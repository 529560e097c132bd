/** Converts numbers to text, because the content service may send a text such as "7" as a number. */
export const numberAsText = <T>(value: T | number): T | string =>
  typeof value === 'number' ? `${value}` : value;

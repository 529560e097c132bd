/** Services may write a text that is only a number as such. */
export const numberAsText = <T>(value: T | number): T | string =>
  typeof value === 'number' ? `${value}` : value;

/**
 * The first character counts as a whole, emoji and rare scripts included. Without a locale the
 * device's own has no say: a Turkish one would write "İdea".
 */
export const capitalizeFirstLetter = (text: string, locale?: string) => {
  const [first = '', ...rest] = text;
  return (locale ? first.toLocaleUpperCase(locale) : first.toUpperCase()) + rest.join('');
};

export const toTitleCase = (text: string) =>
  text.toLowerCase().replace(/(^|\s)\w/g, (start) => start.toUpperCase());

export const stringToBoolean = <Value>(value: Value) =>
  value === 'true' ? true : value === 'false' ? false : value;

export const stringToNumber = <Value>(value: Value) => {
  const number = Number(value);
  return Number.isNaN(number) ? value : number;
};

export const chunkArray = <Item>(items: readonly Item[], size: number) =>
  Array.from({ length: Math.ceil(items.length / size) }, (_, chunk) =>
    items.slice(chunk * size, (chunk + 1) * size),
  );

/** Calls the function once, with the latest arguments, when no call has come for a while. */
export const debounce = <Arguments extends unknown[]>(
  call: (...args: Arguments) => void,
  waitMs: number,
) => {
  let timer: ReturnType<typeof setTimeout>;
  return (...args: Arguments) => {
    clearTimeout(timer);
    timer = setTimeout(() => call(...args), waitMs);
  };
};

const isTurkish = (language?: string | null) => !!language?.startsWith('tr');

/**
 * By the rules of the text's own language, whatever the device's is. Turkish alone has other ones, for its
 * two kinds of "i"; `toLocaleUpperCase` takes phones a millisecond.
 */
export const toCapitals = (text: string, language?: string | null) =>
  (isTurkish(language) ? text.replace(/i/g, 'İ') : text).toUpperCase();

export const toSmallLetters = (text: string, language?: string | null) =>
  (isTurkish(language) ? text.replace(/I/g, 'ı').replace(/İ/g, 'i') : text).toLowerCase();

/** The first character counts as a whole, emoji and rare scripts included. */
export const capitalizeFirstLetter = (text: string, language?: string | null) => {
  const [first = '', ...rest] = text;
  return toCapitals(first, language) + rest.join('');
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

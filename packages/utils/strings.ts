const isTurkish = (language?: string | null) => !!language?.startsWith('tr');

/**
 * Converts a text to upper case by the rules of its language, not of the device's. Only Turkish has special
 * rules, for its two kinds of "i". `toLocaleUpperCase` isn't used, because it takes a millisecond on phones.
 */
export const toUpperCase = (text: string, language?: string | null) =>
  (isTurkish(language) ? text.replace(/i/g, 'İ') : text).toUpperCase();

export const toLowerCase = (text: string, language?: string | null) =>
  (isTurkish(language) ? text.replace(/I/g, 'ı').replace(/İ/g, 'i') : text).toLowerCase();

/** Emoji and letters of rare scripts count as one character, although they use two code units. */
export const capitalizeFirstLetter = (text: string, language?: string | null) => {
  const [first = '', ...rest] = text;
  return toUpperCase(first, language) + rest.join('');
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

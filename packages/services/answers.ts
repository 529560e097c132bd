import { isAxiosError } from 'axios';

/**
 * Some networks answer everything with the page on which one accepts their terms, and call it a
 * success. Then the school was not reached.
 */
export const isWebPage = (answer: unknown) =>
  typeof answer === 'string' && /^\s*<(!doctype html|html)\b/i.test(answer);

/**
 * What a service answers, if it is a record that has these fields. A gateway in trouble may send
 * nothing, or a page, and call it a success; screens must learn of that as of any other failure.
 */
export const asRecord = <Answer extends object>(
  answer: Answer,
  ...fields: (keyof Answer & string)[]
) => {
  const isRecord = typeof answer === 'object' && answer !== null && !Array.isArray(answer);
  const missing = isRecord ? fields.find((field) => answer[field] == null) : 'record';
  if (missing) throw new Error(`An answer came without its ${missing}`);
  return answer;
};

/** `asRecord` for lists; an empty one is as good as any. */
export const asList = <Item>(answer: Item[]) => {
  if (!Array.isArray(answer)) throw new Error('An answer came without its list');
  return answer;
};

// Screens ask at each drawing. Without an error that must not make a visitor read the HTTP client.
const statusOf = (error: unknown) =>
  (!!error && isAxiosError(error) && error.response?.status) || 0;

/** An answer that another attempt would get as well; "no entry" may come from a Wi-Fi's gateway. */
export const isRefusal = (error: unknown) => {
  const status = statusOf(error);
  return status >= 400 && status < 500 && ![401, 403, 407, 408, 429].includes(status);
};

/**
 * The school won't have this sign-in. Any other answer may be the word of a gateway before a service
 * that restarts.
 */
export const isTurnedAway = (error: unknown) => [401, 403].includes(statusOf(error));

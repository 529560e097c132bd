import { isAxiosError } from 'axios';
import { reportOnce } from '@talkvane/platform';

/**
 * Some networks answer everything with the page on which one accepts their terms, and call it a
 * success. Then the school was not reached.
 */
export const isWebPage = (answer: unknown) =>
  typeof answer === 'string' && /^\s*<(!|\?xml|(html|head|meta|title|script|body)\b)/i.test(answer);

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

/** Which record is odd, its id and the names of its fields say: nothing of what stands in them is passed on. */
const tell = (message: string, record: unknown) => {
  const { id, uuid } = (record ?? {}) as { id?: unknown; uuid?: unknown };
  reportOnce(new Error(message), { id: id ?? uuid, has: Object.keys(record ?? {}).join(', ') });
};

/**
 * `asRecord` for lists; an empty one is as good as any. A record that lacks one of the fields is left
 * out, and costs none of the others.
 */
export const asList = <Item>(answer: Item[], ...fields: (keyof Item & string)[]) => {
  if (!Array.isArray(answer)) throw new Error('An answer came without its list');
  return answer.filter((item) => {
    const missing = item == null ? 'record' : fields.find((field) => item[field] == null);
    if (missing) tell(`An entry of a list came without its ${missing}`, item);
    return !missing;
  });
};

/** A list within a record, which keeps its place without it. */
export const asListIn = <Name extends string, Item>(
  record: { [name in Name]?: Item[] | null },
  name: Name,
  ...fields: (keyof Item & string)[]
): Item[] => {
  const list = record[name];
  if (Array.isArray(list)) return asList(list, ...fields);
  tell(`A record came without its ${name}`, record);
  return [];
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

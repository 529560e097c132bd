import { isAxiosError } from 'axios';
import { reportOnce } from '@talkvane/platform';

/**
 * Some networks answer everything with the page on which one accepts their terms, and call it a
 * success. Then the school was not reached.
 */
export const isWebPage = (answer: unknown) =>
  typeof answer === 'string' && /^\s*<(!|\?xml|(html|head|meta|title|script|body)\b)/i.test(answer);

/**
 * What a service answers, if it is a record with at least one of these fields: any may be empty, and then
 * isn't there. A gateway in trouble may send nothing, or a page, and call it a success; screens must learn
 * of that as of any other failure.
 */
export const asRecord = <Answer extends object>(
  answer: Answer,
  ...fields: (keyof Answer & string)[]
) => {
  const isRecord = typeof answer === 'object' && answer !== null && !Array.isArray(answer);
  const isIt = isRecord && (!fields.length || fields.some((field) => answer[field] != null));
  if (isIt) return answer;
  throw new Error(`An answer came without its ${(isRecord && fields.join(' or ')) || 'record'}`);
};

/** Which record is odd, its id and the names of its fields say: nothing of what stands in them is passed on. */
const tell = (message: string, record: unknown) => {
  const { id, uuid } = (record ?? {}) as { id?: unknown; uuid?: unknown };
  reportOnce(new Error(message), { id: id ?? uuid, has: Object.keys(record ?? {}).join(', ') });
};

/** Odd records leave their places empty; what comes a second time has none. */
export const placesIn = <Item>(list: Item[], ...fields: (keyof Item & string)[]) => {
  const idField = fields.find((field) => field === 'id' || field === 'uuid');
  const ids = new Set<string>();
  return list.flatMap((item): (NonNullable<Item> | undefined)[] => {
    const missing = item == null ? 'record' : fields.find((field) => item[field] == null);
    if (item == null || missing) {
      tell(`An entry of a list came without its ${missing}`, item);
      return [undefined];
    }
    const id = idField && `${item[idField]}`;
    if (id && ids.has(id)) {
      tell('An entry of a list came twice', item);
      return [];
    }
    if (id) ids.add(id);
    return [item];
  });
};

const isThere = <Item>(item: Item | undefined) => item !== undefined;

/** `asList` for a list in which the places count. */
export const asPlaces = <Item>(answer: Item[], ...fields: (keyof Item & string)[]) => {
  if (!Array.isArray(answer)) throw new Error('An answer came without its list');
  const places = placesIn(answer, ...fields);
  if (answer.length && !places.some(isThere))
    throw new Error('An answer came without a sound entry');
  return places;
};

const servedCounts = new WeakMap<object, number>();

/** How many records a list had as it came: with an odd one among them, a full page is full. */
export const servedCount = (list: unknown[]) => servedCounts.get(list) ?? list.length;

/**
 * `asRecord` for lists; an empty one is as good as any. A record that lacks one of the fields, or comes
 * again, is left out, and costs none of the others. A list of such records only is a failure.
 */
export const asList = <Item>(answer: Item[], ...fields: (keyof Item & string)[]) => {
  const list = asPlaces(answer, ...fields).filter(isThere);
  servedCounts.set(list, answer.length);
  return list;
};

/**
 * `asList` for a record that only brings a list. Of an empty one that a service writes as null nothing is
 * left but an empty record.
 */
export const asListOf = <Name extends string, Item>(
  answer: { [name in Name]?: Item[] },
  name: Name,
  ...fields: (keyof Item & string)[]
) => asList((Object.keys(asRecord(answer)).length ? answer[name] : []) as Item[], ...fields);

/** A list within a record, which keeps its place without it. */
export const asListIn = <Name extends string, Item>(
  record: { [name in Name]?: Item[] | null },
  name: Name,
  ...fields: (keyof Item & string)[]
): Item[] => {
  const list = record[name];
  if (Array.isArray(list)) return placesIn(list, ...fields).filter(isThere);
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

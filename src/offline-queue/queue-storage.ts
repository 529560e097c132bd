import { reportError, storage } from '@talkvane/platform';
import { parseIfJson } from '@talkvane/utils';
import {
  handlerOf,
  mergeItems,
  queueHandlers,
  type QueueItem,
  type QueueItemOf,
} from './queue-handlers';

/** A pending item, and when the server refused it. */
type StoredItem = QueueItem & {
  /** The hours, counted since 1970, in which the item was refused. */
  refusedIn?: number[];
};
const HOUR_MS = 60 * 60 * 1000;

const keyOf = (personId: number) => `unsent-${personId}`;
/** The storage key of versions up to 3.40. They stored a finished quiz and its answers as one item. */
const legacyKeyOf = (personId: number) => `finishedLessons-${personId}`;
type LegacyItem = StoredItem | { type: 'Unit Assessment'; id: number };

const isSame = (one: QueueItem) => (other: QueueItem) =>
  one.type === other.type && `${one.id}` === `${other.id}`;

/** Items that couldn't be stored on the device, by person id. They are lost when the page closes. */
const inMemory = new Map<number, StoredItem[]>();
const inMemoryOf = (personId: number) => inMemory.get(personId) ?? [];

const readList = async <Item>(key: string) => {
  const stored = parseIfJson((await storage.getItem(key)) ?? '[]');
  return Array.isArray(stored) ? (stored as Item[]) : [];
};

const readAll = async (personId: number) => {
  const [legacyItems, stored] = await Promise.all([
    readList<LegacyItem>(legacyKeyOf(personId)),
    readList<StoredItem>(keyOf(personId)),
  ]);
  const migratedItems = legacyItems.flatMap((one): StoredItem[] =>
    one.type === 'Unit Assessment'
      ? (['Answers', 'Lesson'] as const).map((type) => ({ type, id: one.id }))
      : [one],
  );
  const list = [...migratedItems, ...stored].filter(({ type }) => type in queueHandlers);
  return [...list, ...inMemoryOf(personId).filter((one) => !list.some(isSame(one)))];
};

let lastChange: Promise<unknown> = Promise.resolve();
const change = (personId: number, edit: (list: StoredItem[]) => StoredItem[]) => {
  lastChange = lastChange.then(async () => {
    try {
      const list = edit(await readAll(personId));
      if (list.length) await storage.setItem(keyOf(personId), JSON.stringify(list));
      else await storage.removeItem(keyOf(personId));
      await storage.removeItem(legacyKeyOf(personId));
      inMemory.delete(personId);
    } catch (error) {
      reportError(error);
      inMemory.set(personId, edit(inMemoryOf(personId)));
    }
  });
  return lastChange;
};

const toQueueItem = ({ refusedIn: _, ...item }: StoredItem): QueueItem => item;

/** Whether the student has changed an item since `sent` was sent. */
const isNewer = (one: StoredItem, sent: QueueItem) =>
  !!handlerOf(sent).merge && JSON.stringify(toQueueItem(one)) !== JSON.stringify(sent);

/** The persisted offline queue, which survives a closed app and a lost connection. */
export const queueStorage = {
  list: async (personId: number): Promise<QueueItem[]> => {
    await lastChange;
    const list = await readAll(personId).catch((error) => {
      reportError(error);
      return inMemoryOf(personId);
    });
    return list.map(toQueueItem);
  },
  add: (personId: number, item: QueueItem) =>
    change(personId, (list) =>
      list.some(isSame(item))
        ? // Keeps a stored item with the same content, because only that one has `refusedIn`.
          list.map((one) =>
            isSame(item)(one) && JSON.stringify(toQueueItem(one)) !== JSON.stringify(item)
              ? mergeItems(one, item)
              : one,
          )
        : [...list, item],
    ),
  remove: (personId: number, item: QueueItem) =>
    change(personId, (list) => list.filter((one) => !isSame(item)(one) || isNewer(one, item))),
  /** Adds the current hour to the hours in which the server has refused the item. Returns all these hours. */
  addRefusal: async (personId: number, item: QueueItem) => {
    const hour = Math.floor(Date.now() / HOUR_MS);
    let refusedIn = [hour];
    await change(personId, (list) =>
      list.map((one) => {
        if (!isSame(item)(one)) return one;
        refusedIn = [...new Set([...(one.refusedIn ?? []), hour])];
        return { ...one, refusedIn };
      }),
    );
    return refusedIn;
  },
  /**
   * Whether closing the page would lose pending items. Only call this if there are pending items, because the
   * result can also be true for an empty queue.
   */
  isMemoryOnly: (personId: number) =>
    // There are pending items, so an empty storage means that the browser blocks it.
    !!inMemoryOf(personId).length ||
    [keyOf, legacyKeyOf].every((key) => storage.peek(key(personId)) === null),
};

/**
 * Returns the pending items of one type. The school hasn't received them yet, so its responses don't include
 * them.
 */
export const pendingItems = async <Type extends QueueItem['type']>(
  personId: number | undefined,
  type: Type,
) =>
  (personId ? await queueStorage.list(personId) : []).filter(
    (item): item is QueueItemOf<Type> => item.type === type,
  );

/**
 * Returns the response to a request, and the pending items of one type, which the response may not include
 * yet. Reads the queue before and after the request, because items can be sent or added in between.
 */
export const fetchWithPendingItems = async <Data, Type extends QueueItem['type']>(
  personId: number | undefined,
  type: Type,
  sendRequest: () => Promise<Data>,
) => {
  const before = await pendingItems(personId, type);
  const response = await sendRequest();
  return [response, [...before, ...(await pendingItems(personId, type))]] as const;
};

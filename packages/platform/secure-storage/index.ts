import * as SecureStore from 'expo-secure-store';
import { storage } from '../storage';
import { createQueue } from '../storage/queue';

/** Some key chains refuse longer entries, so a long text is kept in several. */
const PART_LENGTH = 2000;

/**
 * How many parts a text has is noted in the plain storage. A key chain outlives the app on some
 * phones: without that note, after a new installation or a cleared storage, its entries don't count.
 */
const noteOf = (key: string) => `secure.${key}`;
const partOf = (key: string, index: number) => `${key}.${index}`;

/** A phone may be locked while the app still renews its token, and must keep it then too. */
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

/** A phone that has just woken up may refuse for a moment. */
const PAUSES_MS = [100, 400, 1500];

const readPart = async (name: string, [pauseMs, ...later] = PAUSES_MS): Promise<string | null> => {
  try {
    return await SecureStore.getItemAsync(name);
  } catch (error) {
    if (!pauseMs) throw error;
    await new Promise((done) => setTimeout(done, pauseMs));
    return readPart(name, later);
  }
};

const removeParts = async (key: string, from: number) => {
  for (let i = from; (await SecureStore.getItemAsync(partOf(key, i))) !== null; i++) {
    await SecureStore.deleteItemAsync(partOf(key, i));
  }
};

const inOrder = createQueue();

const write = async (key: string, value: string) => {
  const count = Math.max(1, Math.ceil(value.length / PART_LENGTH));
  for (let i = 0; i < count; i++) {
    const part = value.slice(i * PART_LENGTH, (i + 1) * PART_LENGTH);
    await SecureStore.setItemAsync(partOf(key, i), part, options);
  }
  await storage.setItem(noteOf(key), `${count}`);
  await removeParts(key, count);
};

const read = async (key: string) => {
  const count = Number(await storage.getItem(noteOf(key)));
  if (count) {
    const parts = Array.from({ length: count }, (_, i) => readPart(partOf(key, i)));
    return (await Promise.all(parts)).join('');
  }
  // Earlier versions kept the text in the clear.
  const plain = await storage.getItem(key);
  if (plain === null) {
    await removeParts(key, 0);
    return null;
  }
  await write(key, plain);
  await storage.removeItem(key);
  return plain;
};

/** Key-value storage for secrets, in the phone's key chain. Used like `storage`. */
export const secureStorage = {
  peek: storage.peek,
  getItem: (key: string) => inOrder(() => read(key)),
  setItem: (key: string, value: string) => inOrder(() => write(key, value)),
  removeItem: (key: string) =>
    inOrder(async () => {
      // The secret goes first: what is noted elsewhere can't be removed from a full phone.
      try {
        await removeParts(key, 0);
      } finally {
        // Without its note a secret that the key chain won't give up counts no more.
        await storage.removeItem(noteOf(key));
        await storage.removeItem(key);
      }
    }),
};

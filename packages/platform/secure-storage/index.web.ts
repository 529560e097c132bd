import { storage } from '../storage';

/** A browser has no safer place for a text than its own storage. */
export const secureStorage: Pick<typeof storage, 'getItem' | 'setItem' | 'removeItem' | 'peek'> =
  storage;

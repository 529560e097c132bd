import { arrayShuffle } from '../../../choices';

/** A list in a random order, which leaves the given one as it is. */
export const shuffle = <T>(list?: T[]): T[] => {
  if (!Array.isArray(list)) return [];
  return list.length < 2 ? list : arrayShuffle([...list]);
};

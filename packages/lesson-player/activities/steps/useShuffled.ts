import { useState } from 'react';
import { arrayShuffle } from '../../choices';

/** A list in an order of its own, which stays as long as the round and what is in the list. */
export const useShuffled = <T>(list: T[], round?: unknown) => {
  const key = JSON.stringify([round, list]);
  const shuffle = () => ({ key, list: arrayShuffle([...list]) });
  const [shuffled, setShuffled] = useState(shuffle);
  if (shuffled.key === key) return shuffled.list;
  const next = shuffle();
  setShuffled(next);
  return next.list;
};

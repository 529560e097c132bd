import { useState } from 'react';
import { arrayShuffle } from '../../choices';

/** Shuffles a list. Re-renders keep the order until `round` (the step's index) or the content changes. */
export const useShuffled = <T>(list: T[], round?: unknown) => {
  const key = JSON.stringify([round, list]);
  const shuffle = () => ({ key, list: arrayShuffle([...list]) });
  const [shuffled, setShuffled] = useState(shuffle);
  if (shuffled.key === key) return shuffled.list;
  const next = shuffle();
  setShuffled(next);
  return next.list;
};

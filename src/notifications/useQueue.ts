import { useCallback, useState } from 'react';

export const useQueue = <Item>(initial: Item[] = []) => {
  const [queue, setQueue] = useState(initial);
  const enqueue = useCallback((item: Item) => setQueue((all) => [...all, item]), []);
  const dequeue = () => {
    setQueue(([, ...rest]) => rest);
    return queue[0] ?? null;
  };
  return { enqueue, dequeue, isEmpty: !queue.length };
};

import { useEffect, type RefObject } from 'react';
import type { FlatList } from 'react-native';

/** Makes screen readers read the oldest message first, as on the screen. The DOM has the newest first. */
export const useReadingOrder = (list: RefObject<FlatList | null>) => {
  useEffect(() => {
    const area = list.current?.getScrollableNode() as HTMLElement | undefined;
    const rows = area?.firstElementChild;
    if (!rows) return;
    let idCount = 0;
    const order = () => {
      const ids = [...rows.children].map((row) => (row.id ||= `chat-row-${idCount++}`));
      rows.setAttribute('aria-owns', ids.reverse().join(' '));
    };
    order();
    const changes = new MutationObserver(order);
    changes.observe(rows, { childList: true });
    return () => changes.disconnect();
  }, [list]);
};

import { useEffect, type RefObject } from 'react';
import type { FlatList } from 'react-native';

/** The newest message comes first in the page's code, and is heard last, as it stands on the screen. */
export const useReadingOrder = (list: RefObject<FlatList | null>) => {
  useEffect(() => {
    const area = list.current?.getScrollableNode() as HTMLElement | undefined;
    const rows = area?.firstElementChild;
    if (!rows) return;
    let named = 0;
    const order = () => {
      const ids = [...rows.children].map((row) => (row.id ||= `chat-row-${named++}`));
      rows.setAttribute('aria-owns', ids.reverse().join(' '));
    };
    order();
    const changes = new MutationObserver(order);
    changes.observe(rows, { childList: true });
    return () => changes.disconnect();
  }, [list]);
};

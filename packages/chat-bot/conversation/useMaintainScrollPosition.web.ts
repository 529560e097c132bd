import { useEffect, useState, type RefObject } from 'react';
import type { FlatList } from 'react-native';

/** Keeps the scroll position when new messages arrive, for Safari. Returns whether the browser needs this. */
export const useMaintainScrollPosition = (list: RefObject<FlatList | null>) => {
  const [isNeeded] = useState(() => !CSS.supports('overflow-anchor', 'auto'));
  useEffect(() => {
    const area = list.current?.getScrollableNode() as HTMLElement | undefined;
    const rows = area?.firstElementChild;
    if (!isNeeded || !area || !rows) return;
    let anchorRow: HTMLElement | undefined;
    let anchorTop = 0;
    const saveAnchor = () => {
      anchorRow = ([...rows.children] as HTMLElement[]).find(
        ({ offsetTop, offsetHeight }) => offsetTop + offsetHeight > area.scrollTop,
      );
      anchorTop = anchorRow?.offsetTop ?? 0;
    };
    // A `ResizeObserver` runs between layout and paint, so the list doesn't visibly jump.
    const sizes = new ResizeObserver(() => {
      // Corrects nothing while the student is at the newest message, so that new messages are visible.
      if (area.scrollTop > 0 && anchorRow?.isConnected)
        area.scrollTop += anchorRow.offsetTop - anchorTop;
      saveAnchor();
    });
    sizes.observe(rows);
    area.addEventListener('scroll', saveAnchor);
    return () => {
      sizes.disconnect();
      area.removeEventListener('scroll', saveAnchor);
    };
  }, [list, isNeeded]);
  return isNeeded;
};

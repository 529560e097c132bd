import { useEffect, useState, type RefObject } from 'react';
import type { FlatList } from 'react-native';

/**
 * Keeps the scroll position when messages arrive, because Safari doesn't. Returns false in browsers that keep
 * it themselves.
 */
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
    // Uses a `ResizeObserver`, because it runs before the browser paints. So the list doesn't visibly jump.
    const sizes = new ResizeObserver(() => {
      // Only corrects the position if the student has scrolled up. Otherwise, a new message would be out of
      // view.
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

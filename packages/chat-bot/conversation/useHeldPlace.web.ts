import { useEffect, useState, type RefObject } from 'react';
import type { FlatList } from 'react-native';

/**
 * Safari lets new messages push away what the student reads further up; other browsers hold it.
 * Tells whether this had to be done.
 */
export const useHeldPlace = (list: RefObject<FlatList | null>) => {
  const [isNeeded] = useState(() => !CSS.supports('overflow-anchor', 'auto'));
  useEffect(() => {
    const area = list.current?.getScrollableNode() as HTMLElement | undefined;
    const rows = area?.firstElementChild;
    if (!isNeeded || !area || !rows) return;
    let held: HTMLElement | undefined;
    let place = 0;
    const remember = () => {
      held = ([...rows.children] as HTMLElement[]).find(
        ({ offsetTop, offsetHeight }) => offsetTop + offsetHeight > area.scrollTop,
      );
      place = held?.offsetTop ?? 0;
    };
    // This runs between layout and painting, so that nobody sees the list move.
    const sizes = new ResizeObserver(() => {
      // At its end the list shows what comes.
      if (area.scrollTop > 0 && held?.isConnected) area.scrollTop += held.offsetTop - place;
      remember();
    });
    sizes.observe(rows);
    area.addEventListener('scroll', remember);
    return () => {
      sizes.disconnect();
      area.removeEventListener('scroll', remember);
    };
  }, [list, isNeeded]);
  return isNeeded;
};

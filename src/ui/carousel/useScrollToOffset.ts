import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, type RefObject } from 'react';
import type { CardListHandle } from './CardList';

/** Delays the first scroll, so that the student sees the first cards before the row moves. */
const FIRST_SCROLL_MS = 1000;

/** Scrolls a row to an offset, and again whenever the offset changes. */
export const useScrollToOffset = (
  row: RefObject<CardListHandle | null>,
  offset: number | undefined,
) => {
  const isFocused = useIsFocused();
  const scrolledTo = useRef<number>(undefined);
  useEffect(() => {
    // Waits until the screen is focused, because a hidden list stops scrolling halfway.
    if (!isFocused || offset === undefined) return;
    const isFirst = scrolledTo.current === undefined;
    if (offset === (scrolledTo.current ?? 0)) return;
    const timer = setTimeout(
      () => {
        row.current?.scrollTo(offset, !isFirst);
        scrolledTo.current = offset;
      },
      isFirst ? FIRST_SCROLL_MS : 0,
    );
    return () => clearTimeout(timer);
  }, [row, offset, isFocused]);
};

import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, type RefObject } from 'react';
import type { CardListHandle } from './CardList';

/** The student sees the row's beginning before it moves on. */
const FIRST_SCROLL_MS = 1000;

/** Brings the place at this offset to the front of its row, and again when it changes. */
export const useFront = (row: RefObject<CardListHandle | null>, offset: number | undefined) => {
  const isOnScreen = useIsFocused();
  const scrolledTo = useRef<number>(undefined);
  useEffect(() => {
    // A list that doesn't show stops half-way; it moves on when the student is back.
    if (!isOnScreen || offset === undefined) return;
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
  }, [row, offset, isOnScreen]);
};

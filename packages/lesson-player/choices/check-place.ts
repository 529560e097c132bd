import { createContext, useContext, useLayoutEffect } from 'react';
import { useLatest } from '../state';

/** How answers tell their page that they can be checked. */
export const CheckPlace = createContext<(check?: { press: () => void }) => void>(() => {});

/** Has the page show its "Check" at its foot, where the way on comes as well. */
export const useCheckInPlace = (isReady: boolean, press: () => void) => {
  const show = useContext(CheckPlace);
  const latest = useLatest(press);
  useLayoutEffect(() => {
    if (!isReady) return;
    show({ press: () => latest.current() });
    return () => show(undefined);
  }, [isReady, show, latest]);
};

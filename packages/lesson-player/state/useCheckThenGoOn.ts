import { useRef } from 'react';
import { isWebPlatform } from '@talkvane/themes';
import { useActivityContext } from './useActivity';

const DOUBLE_TAP_MS = 400;

/**
 * For a page whose way on takes the place of its "Check" at once: the second half of a double tap
 * isn't meant for it. In browsers the app keeps double clicks together everywhere.
 */
export const useCheckThenGoOn = (check?: () => void) => {
  const { goNextWithoutSteps } = useActivityContext();
  const checkedAt = useRef(0);
  return {
    check: () => {
      checkedAt.current = Date.now();
      check?.();
    },
    goOn: () => {
      const isDoubleTap = Math.abs(Date.now() - checkedAt.current) < DOUBLE_TAP_MS;
      if (isWebPlatform || !isDoubleTap) goNextWithoutSteps();
    },
  };
};

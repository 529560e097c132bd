import { useMoving } from '@talkvane/themes';

/** Runs from 0 to 1 once, as a card comes in. */
export const useCardEntrance = () => useMoving(1, { from: 0, duration: 600 });

import { useAnimatedTo } from '@talkvane/themes';

/** Animates from 0 to 1 once, when a card appears. */
export const useEntryAnimation = () => useAnimatedTo(1, { from: 0, duration: 600 });

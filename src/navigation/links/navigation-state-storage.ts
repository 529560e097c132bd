import type { InitialState } from '@react-navigation/native';

/** Always `undefined`: phones have no browser history, and start at the first screen. */
export const savedNavigationState = (_personId: number): InitialState | undefined => undefined;

export const persistNavigationState = (_personId: number | undefined) => {};

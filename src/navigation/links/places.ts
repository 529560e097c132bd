import type { InitialState } from '@react-navigation/native';

/** Phones have no steps of their own, and start at the first screen. */
export const placeOf = (_personId: number): InitialState | undefined => undefined;

export const keepPlaces = (_personId: number | undefined) => {};

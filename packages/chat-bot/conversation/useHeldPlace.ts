import type { RefObject } from 'react';
import type { FlatList } from 'react-native';

/** Phones keep the place of who reads further up by themselves. Tells whether this had to be done. */
export const useHeldPlace = (_list: RefObject<FlatList | null>) => false;

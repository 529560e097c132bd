import type { RefObject } from 'react';
import type { FlatList } from 'react-native';

/** Phones read what stands on the screen from its top. */
export const useReadingOrder = (_list: RefObject<FlatList | null>) => {};

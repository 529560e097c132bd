import type { RefObject } from 'react';
import type { FlatList } from 'react-native';

/** iPhones read from the screen's top. Android reads the newest first, until React Native can tell it. */
export const useReadingOrder = (_list: RefObject<FlatList | null>) => {};

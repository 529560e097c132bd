import type { RefObject } from 'react';
import type { FlatList } from 'react-native';

/** No-op: on phones, `FlatList` keeps the scroll position itself. */
export const useMaintainScrollPosition = (_list: RefObject<FlatList | null>) => false;

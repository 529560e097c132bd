import type { RefObject } from 'react';
import type { FlatList } from 'react-native';

/** No-op: phones keep the scroll position themselves. Returns whether the hook is needed. */
export const useMaintainScrollPosition = (_list: RefObject<FlatList | null>) => false;

import type { RefObject } from 'react';
import type { FlatList } from 'react-native';

/** No-op: phones keep the scroll position themselves. Returns false, because the hook isn't needed. */
export const useMaintainScrollPosition = (_list: RefObject<FlatList | null>) => false;

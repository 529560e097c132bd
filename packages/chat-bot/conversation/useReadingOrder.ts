import type { RefObject } from 'react';
import type { FlatList } from 'react-native';

/**
 * No-op: VoiceOver reads from the top of the screen anyway. TalkBack reads the newest message first, because
 * React Native can't change its order.
 */
export const useReadingOrder = (_list: RefObject<FlatList | null>) => {};

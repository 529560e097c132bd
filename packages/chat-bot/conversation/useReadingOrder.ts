import type { RefObject } from 'react';
import type { FlatList } from 'react-native';

/**
 * No-op: VoiceOver reads from top to bottom anyway. TalkBack starts with the newest message, and React Native
 * can't change that.
 */
export const useReadingOrder = (_list: RefObject<FlatList | null>) => {};

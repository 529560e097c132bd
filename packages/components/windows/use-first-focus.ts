import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones move the screen reader by themselves. */
export const useFirstFocus = (_content: RefObject<View | null>, _isOpen: boolean) => {};

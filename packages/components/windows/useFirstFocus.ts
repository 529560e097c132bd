import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** Phones move the screen reader by themselves. */
export const useFirstFocus = (_content: RefObject<ViewInstance | null>, _isOpen: boolean) => {};

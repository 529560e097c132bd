import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** No-op: phones move the screen reader's focus into a modal automatically. */
export const useFirstFocus = (_content: RefObject<ViewInstance | null>, _isOpen: boolean) => {};

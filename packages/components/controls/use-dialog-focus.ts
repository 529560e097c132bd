import type { RefObject } from 'react';
import type { View } from 'react-native';

type Options = { isOpen?: boolean; entersFirst?: boolean; close: () => void };

/** Phones move the screen reader and handle the back button by themselves. */
export const useDialogFocus = (_ref: RefObject<View | null>, _options: Options) => {};

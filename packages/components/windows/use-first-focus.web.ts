import { useEffect, type RefObject } from 'react';
import type { View } from 'react-native';

/**
 * Leads the keyboard inside at once. The modal itself does so only when it has faded in, and until
 * then the Enter key would still press what lies beneath.
 */
export const useFirstFocus = (content: RefObject<View | null>) => {
  useEffect(() => {
    const element = content.current as unknown as HTMLElement | null;
    // The modal first notes where the keyboard was, to lead it back.
    queueMicrotask(() =>
      element?.querySelector<HTMLElement>('[role=button],button,input,a[href]')?.focus(),
    );
  }, [content]);
};

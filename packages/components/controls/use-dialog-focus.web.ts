import { useEffect, useRef, type RefObject } from 'react';
import type { View } from 'react-native';

type Options = { isOpen?: boolean; close: () => void };

/** What readers are told to pass over, beside the dialog and all that holds it. */
const hiddenAround = (dialog: Element) => {
  const found: Element[] = [];
  for (let at = dialog; at.parentElement; at = at.parentElement) {
    for (const beside of Array.from(at.parentElement.children)) {
      if (beside !== at && beside.getAttribute('aria-hidden') === 'true') found.push(beside);
    }
  }
  return found.filter((element) => !element.hasAttribute('inert'));
};

/**
 * The keyboard follows what is in front: it enters the dialog when that opens, can't wander to the
 * screen below, closes it with Escape and returns to where it was.
 */
export const useDialogFocus = (ref: RefObject<View | null>, { isOpen = true, close }: Options) => {
  const latestClose = useRef(close);
  useEffect(() => {
    latestClose.current = close;
  });

  useEffect(() => {
    // In the browser the handle of a view is its element.
    const dialog = ref.current as unknown as HTMLElement | null;
    if (!isOpen || !dialog) return;
    const before = document.activeElement;
    // A field may have taken it already.
    if (!dialog.contains(before)) dialog.focus({ preventScroll: true });
    const hidden = hiddenAround(dialog);
    hidden.forEach((element) => element.setAttribute('inert', ''));
    const closeByKey = (event: KeyboardEvent) => {
      if (event.key === 'Escape') latestClose.current();
    };
    document.addEventListener('keydown', closeByKey);
    return () => {
      document.removeEventListener('keydown', closeByKey);
      hidden.forEach((element) => element.removeAttribute('inert'));
      if (before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, [isOpen, ref]);
};

import { useEffect } from 'react';
import { useLatest } from '../state/useLatest';

/** Hands over every key that goes down or up in a browser. Phones have no such keys. */
export const useKeyPressWithHandler = (handler: (event: KeyboardEvent) => void) => {
  useEffect(() => {
    if (typeof window === 'undefined' || !window.addEventListener) return;
    window.addEventListener('keydown', handler);
    window.addEventListener('keyup', handler);
    return () => {
      window.removeEventListener('keydown', handler);
      window.removeEventListener('keyup', handler);
    };
  }, [handler]);
};

/**
 * Whether a key belongs to the page as a whole: not held since before, not meant for the field or
 * the button that has the focus, and no dialog open above the page.
 */
const isShortcut = ({ key, target, repeat, defaultPrevented }: KeyboardEvent) => {
  if (repeat || defaultPrevented || document.querySelector('[aria-modal="true"]')) return false;
  const owners = ['textarea', '[contenteditable="true"]'];
  if (key.length === 1) owners.push('input');
  if (key === 'Enter' || key === ' ')
    owners.push('button', 'a', '[role="button"]', '[role="link"]');
  return !(target instanceof Element && target.closest(owners.join()));
};

/** Calls `onPress` each time a key is pressed for the page, as a press of a button would. */
export const useShortcut = (key: string, onPress: () => void) => {
  const latest = useLatest(onPress);
  useEffect(() => {
    if (typeof window === 'undefined' || !window.addEventListener) return;
    const press = (event: KeyboardEvent) => {
      if (event.key === key && isShortcut(event)) latest.current();
    };
    window.addEventListener('keydown', press);
    return () => window.removeEventListener('keydown', press);
  }, [key, latest]);
};

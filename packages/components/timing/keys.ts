import { useContext, useEffect } from 'react';
import { NavigationContext } from '@react-navigation/native';

export const SPACE_KEY = ' ';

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
const isShortcut = (event: KeyboardEvent) => {
  const { key, target } = event;
  if (event.repeat || event.defaultPrevented) return false;
  // "Ctrl+1" is the browser's: it goes to another tab, and answers no question here.
  if (event.ctrlKey || event.metaKey || event.altKey) return false;
  if (document.querySelector('[aria-modal="true"]')) return false;
  const owners = ['textarea', '[contenteditable="true"]'];
  // A bar that was pulled to a place keeps the focus, but knows no letters.
  if (key.length === 1) owners.push('input:not([type="range"])');
  if (/^(Arrow|Home|End|Page)/.test(key)) owners.push('input');
  if (key === 'Enter' || key === SPACE_KEY)
    owners.push('button', 'a', '[role="button"]', '[role="link"]');
  return !(target instanceof Element && target.closest(owners.join()));
};

const handFocusBack = ({ detail, target }: MouseEvent) => {
  const focused = document.activeElement;
  // Keys and screen readers click without a count.
  if (!detail || !(focused instanceof HTMLElement) || !(target instanceof Node)) return;
  if (focused.matches('button, a, [role="button"]') && focused.contains(target)) focused.blur();
};

/**
 * A mouse leaves the focus on what it pressed, where Enter and the space bar would press that again.
 * This hands it back to the page, whose shortcuts they are.
 */
export const useFocusBackAfterClicks = () => {
  useEffect(() => {
    if (typeof window === 'undefined' || !window.addEventListener) return;
    // Buttons keep their clicks to themselves, so the window hears of these before them.
    window.addEventListener('click', handFocusBack, true);
    return () => window.removeEventListener('click', handFocusBack, true);
  }, []);
};

/** Calls `onPress` each time a key is pressed for the page, as a press of a button would. */
export const useShortcut = (key: string, onPress: () => void) => {
  const navigation = useContext(NavigationContext);
  useKeyPressWithHandler((event) => {
    if (event.type !== 'keydown' || event.key !== key || !isShortcut(event)) return;
    // Screens stay alive below those that cover them, but the keys are for the one on top.
    if (navigation?.isFocused() !== false) onPress();
  });
};

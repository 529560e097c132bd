import { useContext, useEffect } from 'react';
import { NavigationContext } from '@react-navigation/native';

export const SPACE_KEY = ' ';

/** Calls `handler` for each `keydown` and `keyup` event in browsers. Phones have no such events. */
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
 * Whether a key event may trigger a shortcut of the page. It may not if a dialog is open, if the key is held
 * down, or if the focused element uses the key itself.
 */
const isShortcut = (event: KeyboardEvent) => {
  const { key, target } = event;
  if (event.repeat || event.defaultPrevented) return false;
  // "Ctrl+1" switches the browser's tab, and must not answer a question.
  if (event.ctrlKey || event.metaKey || event.altKey) return false;
  if (document.querySelector('[aria-modal="true"]')) return false;
  const owners = ['textarea', '[contenteditable="true"]'];
  // Characters work as shortcuts even while a slider has the focus, because a slider doesn't use them.
  if (key.length === 1) owners.push('input:not([type="range"])');
  if (/^(Arrow|Home|End|Page)/.test(key)) owners.push('input');
  if (key === 'Enter' || key === SPACE_KEY)
    owners.push('button', 'a', '[role="button"]', '[role="link"]');
  return !(target instanceof Element && target.closest(owners.join()));
};

const blurClickedButton = ({ detail, target }: MouseEvent) => {
  const focused = document.activeElement;
  // Clicks by keyboard or screen reader have a `detail` of 0. After such a click, the button keeps the focus.
  if (!detail || !(focused instanceof HTMLElement) || !(target instanceof Node)) return;
  if (focused.matches('button, a, [role="button"]') && focused.contains(target)) focused.blur();
};

/**
 * Removes the focus from a button after a mouse click. Otherwise Enter and the space bar would press that
 * button again, instead of working as shortcuts of the page.
 */
export const useBlurAfterClicks = () => {
  useEffect(() => {
    if (typeof window === 'undefined' || !window.addEventListener) return;
    // Listens in the capture phase, because buttons stop the propagation of their clicks.
    window.addEventListener('click', blurClickedButton, true);
    return () => window.removeEventListener('click', blurClickedButton, true);
  }, []);
};

/** Calls `onPress` when `key` is pressed as a shortcut of the page. */
export const useShortcut = (key: string, onPress: () => void) => {
  const navigation = useContext(NavigationContext);
  useKeyPressWithHandler((event) => {
    if (event.type !== 'keydown' || event.key !== key || !isShortcut(event)) return;
    // Covered screens stay mounted, but only the visible screen handles shortcuts.
    if (navigation?.isFocused() !== false) onPress();
  });
};

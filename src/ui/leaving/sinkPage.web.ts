import { flushSync } from 'react-dom';

/** Moves the browser's picture of the page before or after the change. */
const move = (part: 'old' | 'new', ms: number, frames: PropertyIndexedKeyframes) =>
  document.documentElement.animate(frames, {
    pseudoElement: `::view-transition-${part}(root)`,
    duration: ms,
    easing: 'ease-in',
    fill: 'both',
  });

const noop = () => {};

let isClosing = false;

/** Closes a page, which sinks away from what lies below it, where the browser can show that. */
export const sinkPage = (close: () => void, ms: number) => {
  if (!ms || !('startViewTransition' in document)) return close();
  // The page is there until the browser has its picture, and a second press would close the next one.
  if (isClosing) return;
  isClosing = true;
  const sinking = document.startViewTransition(() => {
    isClosing = false;
    flushSync(close);
  });
  // A window that nobody sees shows no motion.
  sinking.ready.then(() => {
    move('new', ms, { opacity: [1, 1], mixBlendMode: ['normal', 'normal'] });
    move('old', ms, {
      zIndex: [1, 1],
      mixBlendMode: ['normal', 'normal'],
      opacity: [1, 0],
      transform: ['none', 'translateY(60px)'],
    });
  }, noop);
};

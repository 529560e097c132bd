import { flushSync } from 'react-dom';

/** Animates a snapshot that the browser takes during a view transition: the `old` page or the `new` one. */
const animateSnapshot = (part: 'old' | 'new', ms: number, frames: PropertyIndexedKeyframes) =>
  document.documentElement.animate(frames, {
    pseudoElement: `::view-transition-${part}(root)`,
    duration: ms,
    easing: 'ease-in',
    fill: 'both',
  });

const noop = () => {};

let isClosing = false;

/** Closes a page, which slides down and fades out in browsers that support view transitions. */
export const closeWithTransition = (close: () => void, ms: number) => {
  if (!ms || !('startViewTransition' in document)) return close();
  // Ignores further presses, because the page stays open until the browser has taken its snapshot. A second
  // press would close the next page too.
  if (isClosing) return;
  isClosing = true;
  const transition = document.startViewTransition(() => {
    isClosing = false;
    flushSync(close);
  });
  // `ready` rejects in a hidden window, which shows no animation.
  transition.ready.then(() => {
    animateSnapshot('new', ms, { opacity: [1, 1], mixBlendMode: ['normal', 'normal'] });
    animateSnapshot('old', ms, {
      zIndex: [1, 1],
      mixBlendMode: ['normal', 'normal'],
      opacity: [1, 0],
      transform: ['none', 'translateY(60px)'],
    });
  }, noop);
};

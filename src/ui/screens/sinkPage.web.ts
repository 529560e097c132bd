import { flushSync } from 'react-dom';

/** Part of the browser's picture of a page that turns into another. */
const move = (part: string, ms: number, frames: PropertyIndexedKeyframes) =>
  document.documentElement.animate(frames, {
    pseudoElement: `::view-transition${part}`,
    duration: ms,
    easing: 'ease-in',
    fill: 'both',
  });

/** Closes a page, which sinks away from what lies below it, where the browser can show that. */
export const sinkPage = (close: () => void, ms: number) => {
  if (!ms || !('startViewTransition' in document)) return close();
  const sinking = document.startViewTransition(() => flushSync(close));
  sinking.ready.then(
    () => {
      // What lies below can be pressed at once.
      move('', ms, { pointerEvents: ['none', 'none'] });
      move('-new(root)', ms, { opacity: [1, 1], mixBlendMode: ['normal', 'normal'] });
      move('-old(root)', ms, {
        zIndex: [1, 1],
        mixBlendMode: ['normal', 'normal'],
        opacity: [1, 0],
        transform: ['none', 'translateY(60px)'],
      });
    },
    // A window that nobody sees shows no motion.
    () => {},
  );
};

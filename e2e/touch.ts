import { setTimeout } from 'node:timers/promises';
import type { Page } from '@playwright/test';

/** How long a finger touches the screen. */
const PRESS_MS = 80;
/** The pause after each press, in which a student would look at its result. */
const PAUSE_MS = 600;
/**
 * Limits the wait for the page. It may never respond if it has closed, opened another page or stopped its
 * clock.
 */
const TIMEOUT_MS = 1000;

type Point = { x: number; y: number };

/**
 * Turns all clicks and drags on a page into touches, with the events of a real finger. Playwright's own `tap`
 * lifts the finger at once, and doesn't cover `check`, double clicks and drags.
 */
export const emulateTouch = (page: Page) => {
  // Reads Playwright's internal mouse object, because no public API can replace the mouse's events.
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  const { mouse } = (page as any)._connection.toImpl(page);
  const { click } = Object.getPrototypeOf(mouse);
  const { _client: screen } = mouse._raw;
  const send = (method: string, params: object) =>
    Promise.race([screen.send(method, params).catch(() => {}), setTimeout(TIMEOUT_MS)]);
  const touch = (type: string, ...touchPoints: Point[]) =>
    send('Input.dispatchTouchEvent', { type, touchPoints });
  const nextFrame = { expression: 'new Promise(requestAnimationFrame)', awaitPromise: true };

  mouse.click = async (progress: unknown, x: number, y: number, options: object) => {
    await click.call(mouse, progress, x, y, { delay: PRESS_MS, ...options });
    await send('Runtime.evaluate', nextFrame);
    await setTimeout(PAUSE_MS);
  };
  Object.assign(mouse._raw, {
    // Doesn't wait until the page has handled the event, because a busy page would make the press too long.
    down: async (_: unknown, x: number, y: number) => void touch('touchStart', { x, y }),
    // A finger only sends moves while it touches the screen.
    move: async (_: unknown, x: number, y: number, __: unknown, pressed: Set<string>) =>
      void (pressed.size && (await touch('touchMove', { x, y }))),
    up: () => touch('touchEnd'),
  });
};

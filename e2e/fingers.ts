import { setTimeout } from 'node:timers/promises';
import type { Page } from '@playwright/test';

/** How long a finger rests on what it presses. */
const PRESS_MS = 80;
/** What a press has brought is looked at before the next one. */
const LOOK_MS = 600;
/** A page that has closed, opened another one or stopped its clock may never answer. */
const PATIENCE_MS = 1000;

type Point = { x: number; y: number };

/**
 * Has all presses and drags on a page come from a finger, as the browser tells of a real one. Playwright's
 * own `tap` lifts it at once, and leaves out `check`, double presses and drags.
 */
export const pressByFinger = (page: Page) => {
  // Playwright has no public way to its mouse.
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  const { mouse } = (page as any)._connection.toImpl(page);
  const { click } = Object.getPrototypeOf(mouse);
  const { _client: screen } = mouse._raw;
  const send = (method: string, params: object) =>
    Promise.race([screen.send(method, params).catch(() => {}), setTimeout(PATIENCE_MS)]);
  const touch = (type: string, ...touchPoints: Point[]) =>
    send('Input.dispatchTouchEvent', { type, touchPoints });
  const nextFrame = { expression: 'new Promise(requestAnimationFrame)', awaitPromise: true };

  mouse.click = async (progress: unknown, x: number, y: number, options: object) => {
    await click.call(mouse, progress, x, y, { delay: PRESS_MS, ...options });
    await send('Runtime.evaluate', nextFrame);
    await setTimeout(LOOK_MS);
  };
  Object.assign(mouse._raw, {
    // Who waited for a busy page here would press too long.
    down: async (_: unknown, x: number, y: number) => void touch('touchStart', { x, y }),
    // A finger in the air moves nothing.
    move: async (_: unknown, x: number, y: number, __: unknown, pressed: Set<string>) =>
      void (pressed.size && (await touch('touchMove', { x, y }))),
    up: () => touch('touchEnd'),
  });
};

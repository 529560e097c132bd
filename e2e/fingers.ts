import { setTimeout } from 'node:timers/promises';
import type { Page } from '@playwright/test';

/** How long a finger rests on what it presses. */
const PRESS_MS = 80;
/** What a press has brought is looked at before the next one. */
const LOOK_MS = 800;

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
  /** A page that has closed or opened another one may never confirm it. */
  const touch = (type: string, ...touchPoints: Point[]) =>
    Promise.race([
      screen.send('Input.dispatchTouchEvent', { type, touchPoints }).catch(() => {}),
      setTimeout(LOOK_MS),
    ]);

  mouse.click = async (progress: unknown, x: number, y: number, options: object) => {
    await click.call(mouse, progress, x, y, { delay: PRESS_MS, ...options });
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

import type { Page } from '@playwright/test';

/** How long a finger rests on what it presses. */
const PRESS_MS = 80;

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
  const touch = (type: string, ...touchPoints: { x: number; y: number }[]) =>
    screen.send('Input.dispatchTouchEvent', { type, touchPoints });

  mouse.click = (progress: unknown, x: number, y: number, options: object) =>
    click.call(mouse, progress, x, y, { delay: PRESS_MS, ...options });
  Object.assign(mouse._raw, {
    down: (_: unknown, x: number, y: number) => touch('touchStart', { x, y }),
    // A finger in the air moves nothing.
    move: async (_: unknown, x: number, y: number, __: unknown, pressed: Set<string>) =>
      void (pressed.size && (await touch('touchMove', { x, y }))),
    up: () => touch('touchEnd'),
  });
};

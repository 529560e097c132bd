import { execFileSync } from 'node:child_process';
import { chromium } from 'playwright-core';

export const PASSWORD = 'secret';
export const PHONE = { width: 390, height: 844 };
export const DESKTOP = { width: 1280, height: 800 };

const chromiumPath = () =>
  process.env.CHROMIUM_PATH || execFileSync('which', ['chromium'], { encoding: 'utf8' }).trim();

/** Playwright's inner object behind one that it hands out. */
export const innerOf = <Inner>(outer: object) =>
  (outer as { _connection: { toImpl: (outer: object) => Inner } })._connection.toImpl(outer);

/**
 * Every new window would load two pages for the suggestions of an address bar that nobody sees.
 * Chromium heeds the last such switch alone, so this one repeats Playwright's.
 */
const withoutSuggestions = () => {
  const playwrights = innerOf<{ _innerDefaultArgs: (options: object) => string[] }>(chromium)
    ._innerDefaultArgs({})
    .find((one) => one.startsWith('--disable-features='));
  return `${playwrights},WebUIOmniboxPopup,WebUIOmniboxAimPopup`;
};

/** The built app knows the school by its usual port; this browser goes to the given one's instead. */
export const launchBrowser = (port: number, ...more: string[]) =>
  chromium.launch({
    executablePath: chromiumPath(),
    args: [
      withoutSuggestions(),
      `--host-resolver-rules=MAP *.localhost:4700 127.0.0.1:${port}, MAP localhost:4700 127.0.0.1:${port}`,
      '--disable-background-networking',
      '--disable-quic',
      '--autoplay-policy=no-user-gesture-required',
      '--use-fake-ui-for-media-stream',
      '--use-fake-device-for-media-stream',
      ...more,
    ],
  });

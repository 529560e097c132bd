import {
  test as base,
  type BrowserContext,
  type BrowserContextOptions,
  type FrameLocator,
  type Locator,
  type Page,
} from '@playwright/test';
import axe from 'axe-core';
import assert from 'node:assert/strict';
import { listen } from '../school/listen';
import { School } from '../school/school';
import { makeToken } from '../school/tokens';
import { chromiumAt, firefoxAt, PASSWORD } from './browser';
import { pressByFinger } from './fingers';

export { DESKTOP, PASSWORD, PHONE } from './browser';

const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;

/** A page lives for seconds here, in which compiling its code for speed costs more than it saves. */
const BRIEF_PAGES = '--js-flags=--no-opt --no-maglev';

type Gate = { port: number; school?: School };

/** Playwright's own, in a browser that finds the school of whichever file is played. */
export const test = base.extend<object, { gate: Gate }>({
  gate: [
    // eslint-disable-next-line no-empty-pattern -- The runner wants to read there what it needs.
    async ({}, use) => {
      const gate: Gate = { port: 0 };
      const fetch = async (request: Request) =>
        gate.school?.fetch(request) ?? new Response(null, { status: 503 });
      const server = await listen({ fetch }, 0, process.env.DIST);
      gate.port = server.port;
      await use(gate);
      server.close();
    },
    { scope: 'worker' },
  ],
  launchOptions: [
    async ({ gate: { port }, browserName }, use) =>
      use(browserName === 'firefox' ? firefoxAt(port) : chromiumAt(port, BRIEF_PAGES)),
    { scope: 'worker' },
  ],
});

/** What the device keeps of a student who signed in earlier. */
export const signInOf = (school: School, username: string) => {
  const { students, renewals } = school.world.prod;
  const student = students.find((one) => one.username === username);
  assert.ok(student, `The school has no student "${username}"`);
  const { id, contactId } = student;
  const refreshToken = `renewal-${id}`;
  renewals.set(refreshToken, id);
  const iat = Math.floor(school.now() / 1000);
  const accessToken = makeToken(id, contactId, school.now());
  return { user: { id, contactId }, token: { accessToken, refreshToken, iat, exp: iat + 86_400 } };
};

/** Contexts that hold what the runner doesn't take out of them before the next scenario. */
const spent = new WeakSet<BrowserContext>();

/** A school of its own for the scenarios of one file. */
export const startSchool = ({ freeAccess = false, arePagesKept = false } = {}) => {
  const school = new School(PASSWORD);
  let newPage: (options?: BrowserContextOptions) => Promise<Page>;

  test.beforeEach(({ gate, browser, browserName, page, hasTouch }) => {
    gate.school = school;
    school.reset();
    // No hour ends in the middle of a scenario, and so no day of the school and no week of its game.
    // Its classes begin at every full ten minutes.
    if (school.now() % HOUR_MS > HOUR_MS - 3 * MINUTE_MS) school.clockOffset = 10 * MINUTE_MS;
    // Without free access the app opens at the log-in.
    if (!freeAccess) delete school.world.prod.device.remoteValues.lfaProductId;

    let isTaken = false;
    const takePage = async (options: BrowserContextOptions) => {
      const { viewport, reducedMotion, ...others } = options;
      const isOwn = isTaken || Object.keys(others).length;
      if (isOwn) return (await browser.newContext(options)).newPage();
      isTaken = true;
      // A page of its own would read the app's code again for these.
      if (viewport) await page.setViewportSize(viewport);
      if (reducedMotion) await page.emulateMedia({ reducedMotion });
      return page;
    };
    newPage = async (options = {}) => {
      const taken = await takePage(options);
      if (browserName === 'chromium' && (options.hasTouch ?? hasTouch)) pressByFinger(taken);
      return taken;
    };
  });
  // What stays open goes on drawing and asking, and disturbs the next scenario.
  if (!arePagesKept)
    test.afterEach(async ({ browser, context }) => {
      // The scenario may have closed it itself.
      await context.setOffline(false).catch(() => {});
      await context.clearPermissions().catch(() => {});
      const ended = browser.contexts().filter((one) => one !== context || spent.has(one));
      await Promise.all(ended.map((one) => one.close()));
    });

  /** Opens the app as a new visitor. */
  const open = async (path = '/', options?: BrowserContextOptions, host = 'localhost') => {
    const page = await newPage(options);
    await page.goto(`http://${host}:4700${path}`);
    return page;
  };
  /** Opens the app as a student who signed in earlier, which saves the way through the log-in. */
  const openAs = async (username: string, options?: BrowserContextOptions) => {
    const page = await newPage(options);
    const keepUser = await page.addInitScript(
      (user) => location.hostname === 'localhost' && localStorage.setItem('user', user),
      JSON.stringify(signInOf(school, username)),
    );
    await page.goto('http://localhost:4700/');
    await keepUser.dispose();
    return page;
  };
  /** Opens a page of the widget gallery by its file name. */
  const openGallery = (name: string, options?: BrowserContextOptions) =>
    open(`/#${name}`, options, 'gallery.localhost');
  return { school, open, openAs, openGallery };
};

/** The colours of the school's brand, which stay although they read badly: text on its ground. */
const brandColors = new Set([
  // Blue and orange, each as a ground and as a word.
  '#ffffff on #0080ff',
  '#ffffff on #0084ff',
  '#ffffff on #ff6600',
  '#ffffff on #f06000',
  '#0080ff on #ffffff',
  '#0080ff on #e6f3ff',
  '#0080ff on #edf6ff',
  '#0080ff on #eef6ff',
  '#0084ff on #ffffff',
  '#ff6600 on #ffffff',
  // The kind of an older class card.
  '#ffffff on #1fc4cc',
  // What is said by the way.
  '#899fb5 on #ffffff',
  '#899fb5 on #edf6ff',
  '#808080 on #ffffff',
  '#7a7a7a on #f4f3f4',
  '#99ccff on #0080ff',
  '#999999 on #ffffff',
  // A kind of word in the dictionary, a word that it doesn't know, and an address that nobody has.
  '#f4511e on #ffffff',
  '#e53935 on #ffffff',
  '#ffffff on #ef5350',
]);

type AccessOptions = {
  /** Only where the page rests: what fades in has other colours on its way. */
  contrasts?: boolean;
};

/** Fails on what hinders students who use a keyboard or a screen reader, or don't see well. */
export const checkAccess = async (page: Page, { contrasts = false }: AccessOptions = {}) => {
  // A dialog takes its role when it has come in.
  await page.waitForFunction(
    () =>
      !document.querySelector('[aria-modal]') ||
      document.querySelector('[aria-modal][role=dialog]'),
  );
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe.source);
  const { violations } = await page.evaluate(
    (enabled) =>
      (window as unknown as { axe: typeof axe }).axe.run({
        rules: { 'color-contrast': { enabled } },
        // What passes is not described.
        resultTypes: ['violations'],
      }),
    contrasts,
  );
  const faults = violations.flatMap(({ id, help, nodes }) =>
    nodes.map(({ html, any: [check] }) => {
      const { fgColor, bgColor } = (check?.data ?? {}) as { fgColor?: string; bgColor?: string };
      return { id, help, html, ...(fgColor && { colors: `${fgColor} on ${bgColor}` }) };
    }),
  );
  assert.deepEqual(
    faults.filter(({ colors }) => !colors || !brandColors.has(colors)),
    [],
  );
};

/** The name is the whole one, unless it is a pattern. */
export const button = (place: Page | Locator | FrameLocator, name: string | RegExp) =>
  place.getByRole('button', { name, exact: true });

/** Waits for an alert and closes it. Early in a start it comes in the browser's own window. */
export const closeAlert = (page: Page, text: string) =>
  Promise.any([
    page
      .waitForEvent('dialog', (dialog) => dialog.message().includes(text))
      .then((dialog) => dialog.accept()),
    button(page.getByRole('dialog').filter({ hasText: text }), 'OK').click(),
  ]);

/** Waits for what no locator can wait for. */
export const until = async (isTrue: () => boolean | Promise<boolean>) => {
  for (let turn = 0; !(await isTrue()); turn++) {
    assert.ok(turn < 300, `This never came true: ${isTrue}`);
    await new Promise((done) => setTimeout(done, 50));
  }
};

/**
 * Stops the page's clock, so that what shows for a moment only can be looked at. It must be installed
 * by then, while nothing moves: whatever does would lose count of the time.
 */
export const stopClock = async (page: Page) => {
  // Emptying starts a stopped clock again, with a script that may stay and fail on every later page.
  spent.add(page.context());
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
};

/** Has time pass for the school and the page alike; drawing each frame of it would take minutes. */
export const pass = async (page: Page, school: School, ms: number) => {
  for (let left = ms; left > 0; left -= 5000) {
    const step = Math.min(left, 5000);
    school.clockOffset += step;
    await page.clock.fastForward(step);
  }
};

/** Lets the page read what it copied; Firefox needs no leave for it here. */
export const allowClipboard = async (page: Page) => {
  if (page.context().browser()!.browserType().name() === 'chromium')
    await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
};

/** The student looks at another tab, and comes back. */
export const leaveAndReturn = (page: Page) =>
  page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange', { bubbles: true }));
    }
  });

/** The browser asks before a reload takes unsent work away, and the student stays. */
export const stayForUnsentWork = async (page: Page) => {
  const question = page.waitForEvent('dialog');
  void page.reload().catch(() => {});
  await (await question).dismiss();
};

/** Slides, panels and lists stand still before they move; only then a press may miss. */
export const rest = async (place: Locator) => {
  let last, now;
  do {
    await place.page().waitForTimeout(now ? 200 : 0);
    last = now;
    now = JSON.stringify(await place.boundingBox());
  } while (now !== last);
};

/** Lets the page open tabs as Safari does: at once for a press, not after a request. */
export const openTabsLikeSafari = (page: Page) =>
  page.evaluate(`{
    const { open } = window;
    const { port1, port2 } = new MessageChannel();
    let isPressed = false;
    port2.onmessage = () => { isPressed = false };
    addEventListener('click', () => { isPressed = true; port1.postMessage(0) }, true);
    window.open = (...request) => isPressed ? open(...request) : null;
  }`);

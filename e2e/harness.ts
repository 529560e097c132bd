import axe from 'axe-core';
import assert from 'node:assert/strict';
import { chromium, type Browser, type BrowserContextOptions, type Page } from 'playwright-core';
import { after, afterEach, before, beforeEach } from 'node:test';
import { execFileSync } from 'node:child_process';
import { listen } from '../school/listen';
import { School } from '../school/school';
import { makeToken } from '../school/tokens';

export const PASSWORD = 'secret';
export const PHONE = { width: 390, height: 844 };
export const DESKTOP = { width: 1280, height: 800 };

const chromiumPath = () =>
  process.env.CHROMIUM_PATH || execFileSync('which', ['chromium'], { encoding: 'utf8' }).trim();

/** The built app knows the school by its usual port; this browser goes to the given one's instead. */
export const launchBrowser = (port: number) =>
  chromium.launch({
    executablePath: chromiumPath(),
    args: [
      `--host-resolver-rules=MAP *.localhost:4700 127.0.0.1:${port}, MAP localhost:4700 127.0.0.1:${port}`,
      '--disable-background-networking',
      '--disable-quic',
      '--autoplay-policy=no-user-gesture-required',
      '--use-fake-ui-for-media-stream',
      '--use-fake-device-for-media-stream',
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

/**
 * A school of its own and a browser for the scenarios of one file, so that files run side by side.
 */
export const startSchool = ({ freeAccess = false, areAtOnce = false } = {}) => {
  const school = new School(PASSWORD);
  let browser: Browser;
  let close: () => void;

  before(async () => {
    const server = await listen(school, 0, process.env.DIST);
    close = server.close;
    browser = await launchBrowser(server.port);
  });
  beforeEach(() => {
    school.reset();
    // Without free access the app opens at the log-in.
    if (!freeAccess) delete school.world.prod.device.remoteValues.lfaProductId;
  });
  // What stays open goes on drawing, and slows down the next scenario. Those that run at once close
  // their own.
  if (!areAtOnce) {
    afterEach(async () => {
      await Promise.all(browser.contexts().map((context) => context.close()));
    });
  }
  after(async () => {
    await browser?.close();
    close?.();
  });

  /** Opens the app as a new visitor. */
  const open = async (path = '/', options: BrowserContextOptions = {}, host = 'localhost') => {
    const context = await browser.newContext({ viewport: PHONE, locale: 'en-US', ...options });
    const page = await context.newPage();
    page.setDefaultTimeout(15_000);
    await page.goto(`http://${host}:4700${path}`);
    return page;
  };
  /** Opens the app as a student who signed in earlier, which saves the way through the log-in. */
  const openAs = (username: string, options: BrowserContextOptions = {}) => {
    const user = { name: 'user', value: JSON.stringify(signInOf(school, username)) };
    const origins = [{ origin: 'http://localhost:4700', localStorage: [user] }];
    return open('/', { ...options, storageState: { cookies: [], origins } });
  };
  /** Opens a page of the widget gallery by its file name. */
  const openGallery = (name: string, options?: BrowserContextOptions) =>
    open(`/#${name}`, options, 'gallery.localhost');
  return { school, open, openAs, openGallery };
};

/** Fails on what keeps students out who use a keyboard or a screen reader. */
export const checkAccess = async (page: Page) => {
  // A dialog takes its role when it has come in.
  await page.waitForFunction(
    () =>
      !document.querySelector('[aria-modal]') ||
      document.querySelector('[aria-modal][role=dialog]'),
  );
  await page.evaluate(axe.source);
  const { violations } = await page.evaluate(() =>
    (window as unknown as { axe: typeof axe }).axe.run({
      // Some colours are the school's own and fixed.
      rules: { 'color-contrast': { enabled: false } },
    }),
  );
  const grave = violations.filter(({ impact }) => impact === 'critical' || impact === 'serious');
  assert.deepEqual(
    grave.map(({ id, help, nodes }) => ({ id, help, where: nodes.map(({ html }) => html) })),
    [],
  );
};

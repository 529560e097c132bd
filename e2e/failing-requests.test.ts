import assert from 'node:assert/strict';
import type { Page, Route } from '@playwright/test';
import { button, PASSWORD, startSchool, test } from './harness';

const { open } = startSchool();

const CODE = 'the code of a screen';
/**
 * URL patterns. Each test lets all requests of one pattern fail. The sign-in and the profile have their own
 * patterns, because the app sends no further requests when they fail.
 */
const requests = {
  'the start': /\/country|\/remote-values|\/v1\/nls\/|\/configurations|\/languages\/supported/,
  'the sign-in': /\/sso-tokens/,
  'the profile': /\/person\/lite\//,
  // The lazy-loaded chunks of screens. The server no longer has them after it has deployed a new version.
  [CODE]: /\/js\/web\/[A-Z]\w+-\w+\.js/,
  'the tabs':
    /\/beta-testers|\/\/gamification|\/\/progress|\/images\/|\/notifications\/|\/profile\/person\/\d|\/v1\/(lessons|referral)/,
};

const respondWith =
  (status: number, body: string, contentType = 'application/json') =>
  (route: Route) =>
    route.fulfill({
      status,
      body,
      contentType,
      headers: { 'Access-Control-Allow-Origin': '*' },
    });

const LATE_MS = 6000;
const badResponses = {
  'a server error': respondWith(500, '{"message":"Down"}'),
  'a 401': respondWith(401, '{"message":"Sign in first"}'),
  'a 403': respondWith(403, '{"message":"Not yours"}'),
  'an empty response': respondWith(200, ''),
  null: respondWith(200, 'null'),
  'an unexpected record': respondWith(200, '{"data":{"unexpected":true}}'),
  'the log-in page of a Wi-Fi network': respondWith(
    200,
    '<html>Accept our terms</html>',
    'text/html',
  ),
  'a late response': async (route: Route) => {
    await new Promise((done) => setTimeout(done, LATE_MS));
    await route.continue().catch(() => {});
  },
  'no response': () => {},
};

const LONG_WAIT = { timeout: 90_000 };

/**
 * Signs in and opens every tab. Returns early if the app shows an error message or the log-in again, because
 * the student can continue from there.
 */
const visitApp = async (page: Page, finalWaitMs: number) => {
  const logIn = button(page, 'Log in');
  const password = page.locator('input[type=password]');
  await password.waitFor(LONG_WAIT);
  await page.getByLabel('Email').fill('maria');
  await password.fill(PASSWORD);
  let hasReloaded = false;
  page.on('domcontentloaded', () => (hasReloaded = true));
  await logIn.click();

  const tabs = page.getByRole('tab');
  const messageOrDialog = page.getByRole('dialog').getByRole('button').or(page.getByRole('alert'));
  const tryAgain = button(page, 'Try again');
  const deadline = Date.now() + LONG_WAIT.timeout;
  while (!(await tabs.first().isVisible())) {
    if (await messageOrDialog.or(tryAgain).first().isVisible()) return;
    if (hasReloaded && (await logIn.isEnabled({ timeout: 1000 }).catch(() => false))) return;
    assert.ok(Date.now() < deadline, `Nothing to go on with: ${await page.innerText('body')}`);
    await page.waitForTimeout(200);
  }
  for (const tab of await tabs.all()) {
    await tab.click();
    await page.waitForTimeout(100);
  }
  await page.waitForTimeout(finalWaitMs);
  // Fails if the app has crashed, because its crash screen hides the tabs.
  assert.ok(await tabs.first().isVisible(), await page.innerText('body'));
};

// Runs one test after another, because each of them opens several pages at once.
test.describe.configure({ mode: 'default' });
for (const [request, pattern] of Object.entries(requests)) {
  test(`after any failure of ${request}, the app works or shows how to continue`, async () => {
    // Starts with the slowest failures, so that the test ends sooner.
    const cases = Object.entries(badResponses).reverse().values();
    /**
     * Tests several failures in the same page, because the app starts faster once its code has been compiled.
     */
    const playCases = async () => {
      const page = await open('/favicon.ico');
      page.setDefaultTimeout(LONG_WAIT.timeout);
      for (const [name, respond] of cases)
        await test.step(name, async () => {
          const uncaught: string[] = [];
          page.on('pageerror', ({ name, message }) => {
            // Ignores the syntax error that the browser reports if a response isn't a script.
            if (name !== 'SyntaxError' || request !== CODE) uncaught.push(message);
          });
          await page.route(pattern, respond);
          // Doesn't wait for the images, because they may never load.
          await page.goto('http://localhost:4700/', { waitUntil: 'domcontentloaded' });
          // After the visit to all tabs, waits for their late responses. Tabs only send their requests when
          // they open.
          const isLate = request === 'the tabs' && name === 'a late response';
          await visitApp(page, isLate ? LATE_MS + 1000 : 0);
          assert.deepEqual(uncaught, []);

          // Leaves the app, so that it sends no requests before the next failure is set up.
          page.removeAllListeners();
          await page.unrouteAll({ behavior: 'ignoreErrors' });
          await page.goto('http://localhost:4700/favicon.ico');
          await page.evaluate(() => localStorage.clear());
        });
    };
    await Promise.all([playCases(), playCases(), playCases()]);
  });
}

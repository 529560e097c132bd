import assert from 'node:assert/strict';
import type { Page, Route } from '@playwright/test';
import { button, PASSWORD, startSchool, test } from './harness';

const { open } = startSchool();

const CODE = 'the code of a screen';
/**
 * The requests of the app's start, the log-in and the tabs. All requests of a line fail together, so a
 * request that the app can't do without needs a line of its own.
 */
const requests = {
  'the start': /\/country|\/remote-values|\/v1\/nls\/|\/configurations|\/languages\/supported/,
  'the sign-in': /\/sso-tokens/,
  'the profile': /\/person\/lite\//,
  // Scripts of single screens, which the server loses when a new version of the app is deployed.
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
 * Signs in and opens every tab. Returns early if the app shows a message or the log-in again, because the
 * student can continue from there.
 */
const visitApp = async (page: Page, finalWaitMs: number) => {
  const logIn = button(page, 'Log in');
  const password = page.locator('input[type=password]');
  await password.waitFor(LONG_WAIT);
  await page.getByLabel('Email').fill('maria');
  await password.fill(PASSWORD);
  let hasReloaded = false;
  page.on('load', () => (hasReloaded = true));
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
    // Starts with the cases that wait longest, so that the test ends sooner.
    const cases = Object.entries(badResponses).reverse().values();
    /** Plays cases in one page, because its compiled code saves most of a start's work. */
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
          await page.goto('http://localhost:4700/');
          // Waits for late responses at the end, because tabs only send requests once they are shown.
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

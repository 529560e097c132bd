import assert from 'node:assert/strict';
import type { Page, Route } from '@playwright/test';
import { button, PASSWORD, startSchool, test } from './harness';

const { open } = startSchool();

const CODE = 'the code of a screen';
/**
 * What a start, a sign-in and the tabs ask for. Each line fails as a whole, so what the app can do
 * without shares one; a new screen adds its requests there, or a line where it can't.
 */
const requests = {
  'the start': /\/country|\/remote-values|\/v1\/nls\/|\/configurations|\/languages\/supported/,
  'the sign-in': /\/sso-tokens/,
  'the profile': /\/person\/lite\//,
  // A new version of the app takes the place of the old one's scripts.
  [CODE]: /\/js\/web\/[A-Z]\w+-\w+\.js/,
  'the tabs':
    /\/beta-testers|\/\/gamification|\/\/progress|\/images\/|\/notifications\/|\/profile\/person\/\d|\/v1\/(lessons|referral)/,
};

const answerWith =
  (status: number, body: string, contentType = 'application/json') =>
  (route: Route) =>
    route.fulfill({
      status,
      body,
      contentType,
      headers: { 'Access-Control-Allow-Origin': '*' },
    });

const LATE_MS = 6000;
const answers = {
  'a failure': answerWith(500, '{"message":"Down"}'),
  'no entry': answerWith(401, '{"message":"Sign in first"}'),
  'a refusal': answerWith(403, '{"message":"Not yours"}'),
  nothing: answerWith(200, ''),
  null: answerWith(200, 'null'),
  'another record': answerWith(200, '{"data":{"unexpected":true}}'),
  'the log-in page of a Wi-Fi': answerWith(200, '<html>Accept our terms</html>', 'text/html'),
  'its answer late': async (route: Route) => {
    await new Promise((done) => setTimeout(done, LATE_MS));
    await route.continue().catch(() => {});
  },
  'no answer ever': () => {},
};

const PATIENCE = { timeout: 90_000 };

/** Signs in and visits every tab; ends early where a message, or the log-in, shows a way on. */
const live = async (page: Page, answersMs: number) => {
  const logIn = button(page, 'Log in');
  const password = page.locator('input[type=password]');
  await password.waitFor(PATIENCE);
  await page.getByLabel('Email').fill('maria');
  await password.fill(PASSWORD);
  let isRestarted = false;
  page.on('load', () => (isRestarted = true));
  await logIn.click();

  const tabs = page.getByRole('tab');
  const wayOn = page.getByRole('dialog').getByRole('button').or(page.getByRole('alert'));
  const tryAgain = button(page, 'Try again');
  const deadline = Date.now() + PATIENCE.timeout;
  while (!(await tabs.first().isVisible())) {
    if (await wayOn.or(tryAgain).first().isVisible()) return;
    if (isRestarted && (await logIn.isEnabled({ timeout: 1000 }).catch(() => false))) return;
    assert.ok(Date.now() < deadline, `Nothing to go on with: ${await page.innerText('body')}`);
    await page.waitForTimeout(200);
  }
  for (const tab of await tabs.all()) {
    await tab.click();
    await page.waitForTimeout(100);
  }
  await page.waitForTimeout(answersMs);
  // The app's last resort takes the tabs away.
  assert.ok(await tabs.first().isVisible(), await page.innerText('body'));
};

// Each shows several pages at once.
test.describe.configure({ mode: 'default' });
for (const [request, pattern] of Object.entries(requests)) {
  test(`the app goes on, or says how to, when ${request} fails in any way`, async () => {
    // Those that wait longest begin first.
    const cases = Object.entries(answers).reverse().values();
    /** A page that was used has the app's code ready, which is most of a start's work. */
    const takeCases = async () => {
      const page = await open('/favicon.ico');
      page.setDefaultTimeout(PATIENCE.timeout);
      for (const [name, answer] of cases)
        await test.step(name, async () => {
          const uncaught: string[] = [];
          page.on('pageerror', ({ name, message }) => {
            // The browser itself tells of a script that is none.
            if (name !== 'SyntaxError' || request !== CODE) uncaught.push(message);
          });
          await page.route(pattern, answer);
          await page.goto('http://localhost:4700/');
          // The tabs ask only once they show.
          const isLate = request === 'the tabs' && name === 'its answer late';
          await live(page, isLate ? LATE_MS + 1000 : 0);
          assert.deepEqual(uncaught, []);

          // Nothing is asked for before the next trouble is there.
          page.removeAllListeners();
          await page.unrouteAll({ behavior: 'ignoreErrors' });
          await page.goto('http://localhost:4700/favicon.ico');
          await page.evaluate(() => localStorage.clear());
        });
    };
    await Promise.all([takeCases(), takeCases(), takeCases()]);
  });
}

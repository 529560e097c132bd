import assert from 'node:assert/strict';
import { allowClipboard, button, checkAccessibility, startSchool, test } from './harness';

const { school, openAs } = startSchool();

const openProgress = async (username = 'maria') => {
  const page = await openAs(username);
  await allowClipboard(page);
  await page.getByRole('tab', { name: 'Progress' }).click();
  return page;
};

test('the objectives link to the pages where the student can work on them', async () => {
  const page = await openProgress();
  await page.getByText('What you have done so far').waitFor();
  await page.getByText('Your level tests').waitFor();
  await checkAccessibility(page);
  await page.getByRole('link', { name: 'See all units »' }).click();
  await page.getByText('Level 1').locator('visible=true').first().waitFor();
});

test('an earned certificate can be shared by link and downloaded', async () => {
  const page = await openProgress();
  await page.getByRole('tab', { name: 'CERTIFICATES' }).click();
  // The Tab key must not reach the previous tab, which has slid out of view.
  await page.keyboard.press('Tab');
  assert.equal(await page.locator('[aria-hidden=true] :focus').count(), 0);
  await page.getByText('Study hard to earn it!').first().waitFor();
  school.plan({
    service: 'progress',
    path: '/v1/certificates/image/*',
    method: 'GET',
    status: 503,
  });
  await button(page, 'Share').click();
  await button(page, 'Try again').waitFor();
  await button(page, 'Try again').click();
  await page.getByRole('img', { name: 'Certificate of level 1' }).waitFor();
  await checkAccessibility(page);
  await button(page, 'Copy link').click();
  await page.getByText('The link is copied.').waitFor();
  const link = await page.evaluate(() => navigator.clipboard.readText());
  assert.match(link, /certificate\.html\?src=/);

  // Browsers remember all addresses that a tab loads, also those that redirect.
  const loaded: string[] = [];
  page.context().on('request', (request) => {
    if (request.isNavigationRequest()) loaded.push(request.url());
  });
  const opened = page.context().waitForEvent('page');
  await button(page, 'Download certificate').click();
  const certificate = await opened;
  await certificate.getByText('Maria Lopez').waitFor();
  assert.match(loaded.join(), /certificate/);
  assert.doesNotMatch(loaded.join(), /token/);
});

test("a student can rate a teacher's feedback as not helpful, with a reason", async () => {
  const page = await openProgress();
  await page.getByRole('tab', { name: 'FEEDBACK' }).click();
  const row = button(page, /To spend free time with someone/);
  await row.click();
  await button(page, "This didn't help me").click();
  await page.getByRole('checkbox').first().click();
  await checkAccessibility(page);
  await button(page, 'Send').click();
  await button(page, 'This helped me').waitFor({ state: 'hidden' });
  await page.getByLabel("This didn't help me").waitFor();
  const feedbackRequest = school.db.prod.feedbackRequests.find(
    ({ response }) => response?.id === 7012,
  );
  assert.equal(feedbackRequest?.response?.rating, 1);

  // A double-click on the Back button must return to the feedback list, but not leave that list.
  await button(page, 'Go back').dblclick();
  await row.click();
  await page.getByLabel("This didn't help me").waitFor();
  assert.equal(await button(page, 'This helped me').count(), 0);
});

test('the refresh button in the header updates the current tab', async () => {
  const page = await openProgress();
  const refresh = button(page, 'Refresh').locator('visible=true');
  await refresh.waitFor();
  await page.getByRole('tab', { name: 'FEEDBACK' }).click();
  await page.getByText('To spend free time with someone').waitFor();
  const feedbackRequest = school.db.prod.feedbackRequests.find(
    ({ response }) => response?.id === 7012,
  );
  feedbackRequest!.response!.text = 'This has just arrived.';
  await refresh.click();
  await page.getByText('This has just arrived.').waitFor();
  await page.getByRole('tab', { name: 'CERTIFICATES' }).click();
  await refresh.waitFor({ state: 'hidden' });
});

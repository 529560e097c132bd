import assert from 'node:assert/strict';
import { startSchool, test, until } from './harness';

const { school, open } = startSchool();
const device = () => school.db.prod.device;

const waitForReferrer = () =>
  until(() => school.requests.some(({ path }) => path === '/install-referrer'));

test('the ad that led to an install is reported only once, however often the app starts', async () => {
  device().installReferrer = {
    referrer: 'utm_source=google&utm_medium=cpc&utm_campaign=spring%20go',
  };
  school.plan({ service: 'device', path: '/attribution-events', status: 503 });
  const page = await open();
  const isStored = () => page.evaluate(() => Object.keys(localStorage).join().includes('utmData'));
  await until(() => school.requests.some(({ path }) => path === '/attribution-events'));
  assert.equal(await isStored(), false);

  await page.reload();
  await until(isStored);
  school.requests.length = 0;
  await page.reload();
  await waitForReferrer();
  await page.waitForTimeout(500);
  assert.deepEqual(device().attributionEvents, [
    {
      name: 'google_search_ads',
      customData: {
        utm_source: 'GoogleAds',
        utm_campaign: 'spring go',
        utm_medium: 'GooglePPC_VTlfa_Android',
      },
    },
  ]);
});

for (const referrer of ['utm_source=google&utm_medium=organic', 'utm_source=Google&utm_medium=cpc'])
  test(`"${referrer}" does not count as an ad`, async () => {
    device().installReferrer = { referrer };
    const page = await open();
    await waitForReferrer();
    await page.waitForTimeout(500);
    assert.deepEqual(device().attributionEvents, []);
  });

test('the last clicked link is stored, and opening the app without a click does not replace it', async () => {
  device().linkOpens = [
    { uri: 'https://go.example/1', params: { '+clicked_branch_link': true, '~channel': 'mail' } },
    { params: { '+clicked_branch_link': false } },
    { uri: 'https://go.example/2', error: 'Expired' },
  ];
  const page = await open();
  const stored = () =>
    page.evaluate(() => {
      const key = Object.keys(localStorage).find((name) => name.includes('branchParams'));
      return key ? localStorage.getItem(key) : '';
    });
  await until(async () => !!(await stored()));
  assert.deepEqual(JSON.parse((await stored()) ?? ''), {
    '+clicked_branch_link': true,
    '~channel': 'mail',
  });
});

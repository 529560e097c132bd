import { test } from 'node:test';
import { startSchool } from './harness';

const { open } = startSchool();

test('the app opens', async () => {
  const page = await open();
  await page.getByText('Talkvane').waitFor();
  await page.screenshot({ path: '/tmp/start.png' });
});

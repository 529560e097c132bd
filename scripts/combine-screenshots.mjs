/**
 * Combines three screenshots for the README. The layout tests save them:
 *
 *   LOOKS=screenshots npx playwright test looks && node scripts/combine-screenshots.mjs screenshots
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { findChromium } from './setup.mjs';

const [folder] = process.argv.slice(2);
const phones = ['home', 'blanks-of-a-lesson', 'chat'].map((name) => {
  const image = readFileSync(join(folder, `${name}-en-390x844.png`), 'base64');
  return `<div style="background-image:url(data:image/png;base64,${image})"></div>`;
});
const style = `<style>
  body { margin: 0; display: flex; gap: 30px; padding: 15px; width: max-content }
  div { width: 390px; height: 844px; background-size: 390px; border-radius: 40px; box-shadow: 0 0 0 2px #dce3ef }
</style>`;

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage({ viewport: { width: 1280, height: 874 } });
await page.setContent(style + phones.join(''));
await page.locator('body').screenshot({ path: 'drawings/phones.png', omitBackground: true });
await browser.close();

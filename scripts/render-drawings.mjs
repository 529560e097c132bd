/**
 * Makes the app's bitmaps from its drawings: `drawings/src/assets/images/logo.png.svg` becomes
 * `src/assets/images/logo.png`. Run it after changing a drawing; names choose some of them:
 *
 *   node scripts/render-drawings.mjs login
 */
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { findChromium } from './setup.mjs';

const root = join(dirname(fileURLToPath(import.meta.url)), '..');
const drawings = join(root, 'drawings');
const typeface = join(
  root,
  'node_modules/@expo-google-fonts/gabarito/700Bold/Gabarito_700Bold.ttf',
);
const style =
  `<style>body{margin:0}svg{display:block}` +
  `@font-face{font-family:Gabarito;src:url(data:font/ttf;base64,${readFileSync(typeface, 'base64')})}</style>`;

const browser = await chromium.launch({ executablePath: findChromium(), args: ['--no-sandbox'] });
const page = await browser.newPage();
const chosen = process.argv.slice(2);
for (const file of readdirSync(drawings, { recursive: true })) {
  if (!file.endsWith('.svg') || !chosen.every((name) => file.includes(name))) continue;
  await page.setContent(style + readFileSync(join(drawings, file), 'utf8'));
  await page.evaluate(() => document.fonts.ready);
  const path = join(root, file.slice(0, -'.svg'.length));
  const isPhoto = path.endsWith('.jpg');
  await page
    .locator('svg')
    .screenshot({ path, omitBackground: !isPhoto, ...(isPhoto && { quality: 84 }) });
  console.log(file.slice(0, -'.svg'.length));
}
await browser.close();

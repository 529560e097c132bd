/**
 * Renders the app's bitmaps from its drawings: `drawings/src/assets/images/logo.png.svg` becomes
 * `src/assets/images/logo.png`. Run it after changing a drawing. Arguments select drawings by name:
 *
 *   node scripts/render-drawings.mjs login
 *
 * An animated drawing becomes a video, `welcome.mp4`, with the sound of the video that it replaces. Its first
 * frame becomes the poster, `welcome.jpg`. This needs ffmpeg. A drawing with `data-pdf` also becomes a PDF.
 */
import { Buffer } from 'node:buffer';
import { execFileSync } from 'node:child_process';
import { readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from '@playwright/test';
import UPNG from 'upng-js';
import { findChromium } from './setup.mjs';

const root = join(dirname(fileURLToPath(import.meta.url)), '..');
const drawings = join(root, 'drawings');
const typeface = (name, file) => {
  const font = readFileSync(join(root, 'node_modules/@expo-google-fonts', file), 'base64');
  return `@font-face{font-family:${name};font-weight:1 1000;src:url(data:font/ttf;base64,${font})}`;
};
const style =
  `<style>@page{margin:0}body{margin:0}svg{display:block}` +
  typeface('Gabarito', 'gabarito/700Bold/Gabarito_700Bold.ttf') +
  `${typeface('Figtree', 'figtree/500Medium/Figtree_500Medium.ttf')}</style>`;

const FRAMES_PER_SECOND = 20;

const seekTo = (svg, seconds) =>
  svg.evaluate((drawing, time) => {
    drawing.pauseAnimations();
    drawing.setCurrentTime(time);
  }, seconds);

const renderVideo = async (svg, path) => {
  const frames = [];
  const count = FRAMES_PER_SECOND * (await svg.getAttribute('data-seconds'));
  while (frames.length < count) {
    await seekTo(svg, frames.length / FRAMES_PER_SECOND);
    frames.push(await svg.screenshot());
  }
  const next = `${path}.next.mp4`;
  const sources = `-v error -y -f image2pipe -framerate ${FRAMES_PER_SECOND} -i - -i`;
  const options =
    '-map 0:v -map 1:a -c:a copy -c:v libx264 -preset veryslow -tune animation -crf 33 -vf scale=out_color_matrix=bt709,format=yuv420p -colorspace bt709 -movflags +faststart';
  execFileSync('ffmpeg', [...sources.split(' '), path, ...options.split(' '), next], {
    input: Buffer.concat(frames),
  });
  renameSync(next, path);
  await seekTo(svg, 0);
};

/** Reduces an image to 256 colors, which are enough for flat drawings and halve the file size. */
const reduceColors = (png) => {
  const { buffer, byteOffset, byteLength } = png;
  const image = UPNG.decode(buffer.slice(byteOffset, byteOffset + byteLength));
  const { width, height } = image;
  return Buffer.from(UPNG.encode(UPNG.toRGBA8(image), width, height, 256));
};

const browser = await chromium.launch({ executablePath: findChromium(), args: ['--no-sandbox'] });
const page = await browser.newPage();
const names = process.argv.slice(2);
for (const file of readdirSync(drawings, { recursive: true })) {
  if (!file.endsWith('.svg') || !names.every((name) => file.includes(name))) continue;
  await page.setContent(style + readFileSync(join(drawings, file), 'utf8'));
  await page.evaluate(() => document.fonts.ready);
  const svg = page.locator('svg');
  const target = join(root, file.slice(0, -'.svg'.length));
  if (target.endsWith('.mp4')) await renderVideo(svg, target);
  const path = target.replace(/mp4$/, 'jpg');
  const isPhoto = path.endsWith('.jpg');
  if (isPhoto) await svg.screenshot({ path, quality: 70 });
  else writeFileSync(path, reduceColors(await svg.screenshot({ omitBackground: true })));
  if ((await svg.getAttribute('data-pdf')) !== null) {
    const { width, height } = await svg.boundingBox();
    await page.pdf({ path: path.replace(/jpg$/, 'pdf'), width, height, printBackground: true });
  }
  console.log(file.slice(0, -'.svg'.length));
}
await browser.close();

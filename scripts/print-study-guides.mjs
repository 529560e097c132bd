/** Creates the PDF guides of the study plans from their texts: `node scripts/print-study-guides.mjs` */
import { mkdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from '@playwright/test';
import { findChromium } from './setup.mjs';

const root = join(dirname(fileURLToPath(import.meta.url)), '..');
const texts = JSON.parse(readFileSync(join(root, 'school/messages/study-plan.json'), 'utf8'));
const folder = join(root, 'school/media/study-plans');
mkdirSync(folder, { recursive: true });

const browser = await chromium.launch({ executablePath: findChromium(), args: ['--no-sandbox'] });
const page = await browser.newPage();
for (const plan of ['Moderate', 'Frequent']) {
  for (const language of ['en', 'es', 'pt', 'tr']) {
    const t = (key) => texts[`studyplan.${key}`][language];
    const name = plan.toLowerCase();
    const goals = [
      ['card.liveclass', 'liveclasses'],
      ['card.lessons', 'units'],
      ['card.minutesofpractice', 'practices'],
    ].map(([label, amount]) => `<tr><td>${t(label)}<td><b>${t(`${name}.${amount}`)}</b>`);
    await page.setContent(`<html lang="${language}"><title>Talkvane</title>
      <style>
        body { font: 16px/26px sans-serif; color: #101735; margin: 60px; }
        h1 { font-size: 36px; color: #0068e0; }
        table { width: 100%; border-collapse: collapse; font-size: 20px; margin: 30px 0; }
        td { padding: 16px 0; border-bottom: 1px solid #d5dce8; }
        td + td { text-align: right; }
      </style>
      <b>Talkvane</b><h1>${t(`card.${name}.title`)}</h1>
      <table>${goals.join('')}</table>
      <p>${t('selection.disclaimer')}<p>${t('confirmation.disclaimer')}`);
    await page.pdf({ path: join(folder, `${plan}_${language.toUpperCase()}.pdf`), format: 'A4' });
  }
}
await browser.close();

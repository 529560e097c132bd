import type { Browser } from '@playwright/test';
import { PHONE } from '../e2e/browser';
import type { School } from '../school/school';
import {
  compare,
  LETTERS,
  newMeasuredPage,
  repeat,
  signInAsMaria,
  typeSlowly,
  type Pair,
} from './page';

/** Measures the rendering and CPU time for opening a chat of this length, and for typing a letter. */
const measureChat = async (browser: Browser, school: School, messages: number) => {
  const now = Date.now();
  const chats = Array.from({ length: messages }, (_, index) => ({
    id: messages - (index >> 1),
    role: index % 2 ? 'user' : 'bot',
    type: 'chat',
    message: `This is what was said in message ${messages - index}.`,
    created_at: new Date(now - index * 3_600_000).toISOString(),
  }));
  const body = { chats, next_page: null };
  school.plan({ service: 'ai', path: '/chat/history', method: 'GET', status: 200, body, times: 9 });

  const { page, getCost } = await newMeasuredPage(browser, PHONE);
  await signInAsMaria(page);
  const button = page.getByRole('button', { name: 'Chat with Zorlan' });
  await button.waitFor();
  await page.waitForTimeout(3000);
  const opening = await getCost(async () => {
    await button.click();
    await page.getByText(`message ${messages}.`).waitFor();
    await page.waitForTimeout(2500);
  });
  await page.getByPlaceholder('Write in English').fill('H');
  await page.waitForTimeout(500);
  const letter = await getCost(() => typeSlowly(page), LETTERS);
  await page.context().close();
  school.planned.length = 0;
  return { opening, letter };
};

/**
 * Compares a long chat with a short one. Both should cost the same, because both have more messages than are
 * rendered at once.
 */
export const compareChats = async (browser: Browser, school: School) => {
  const runs = await repeat(3, async () => ({
    long: await measureChat(browser, school, 2000),
    short: await measureChat(browser, school, 200),
  }));
  for (const step of ['opening', 'letter'] as const) {
    for (const [value, unit] of [
      ['components', 'rendered components'],
      ['ms', 'ms of CPU time'],
    ] as const) {
      const pairs = runs.map(({ long, short }): Pair => [long[step][value], short[step][value]]);
      const label = step === 'opening' ? 'Opening a chat' : 'Typing a letter in a chat';
      compare(`${label} of 2000 messages against 200`, unit, pairs, 1.5);
    }
  }
};

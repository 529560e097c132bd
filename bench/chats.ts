import type { Browser } from 'playwright-core';
import { PHONE } from '../e2e/browser';
import type { School } from '../school/school';
import { compare, drawn, enterAsMaria, median, newPage, perLoad, watchWork } from './page';
import { countDrawnComponents } from './rendered';

const LETTERS = 10;

/** Opens a talk of so many messages with the tutor, and types in it. */
const chat = async (browser: Browser, school: School, messages: number) => {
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

  const page = await newPage(browser, PHONE);
  await page.addInitScript(countDrawnComponents);
  const busyMs = await watchWork(page);
  const cost = async (act: () => Promise<unknown>) => {
    const before = { components: await drawn(page), ms: await busyMs() };
    await act();
    return {
      components: (await drawn(page)) - before.components,
      ms: (await busyMs()) - before.ms,
    };
  };
  await enterAsMaria(page);
  const button = page.getByRole('button', { name: 'Chat with Zorlan' });
  await button.waitFor();
  await page.waitForTimeout(3000);
  const opening = await cost(async () => {
    await button.click();
    await page.getByText(`message ${messages}.`).waitFor();
    await page.waitForTimeout(2500);
  });
  await page.getByPlaceholder('Write in English').fill('H');
  await page.waitForTimeout(500);
  const letters = await perLoad(LETTERS, () =>
    cost(async () => {
      await page.keyboard.type('e');
      await page.waitForTimeout(200);
    }),
  );
  await page.context().close();
  school.planned.length = 0;
  return {
    opening,
    letter: {
      components: median(letters.map(({ components }) => components)),
      ms: median(letters.map(({ ms }) => ms)),
    },
  };
};

export const compareChats = async (browser: Browser, school: School) => {
  const runs = await perLoad(3, async () => ({
    long: await chat(browser, school, 2000),
    short: await chat(browser, school, 20),
  }));
  for (const step of ['opening', 'letter'] as const) {
    for (const [value, unit] of [
      ['components', 'components drawn'],
      ['ms', 'ms of work'],
    ] as const) {
      const of = (length: 'long' | 'short') => median(runs.map((run) => run[length][step][value]));
      const what = step === 'opening' ? 'Opening a chat' : 'A letter in a chat';
      compare(`${what} of 2000 messages against 20`, unit, of('long'), of('short'), 1.5);
    }
  }
};

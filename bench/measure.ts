import type { Browser, Page } from 'playwright-core';
import { gzipSync } from 'node:zlib';
import { DESKTOP, launchBrowser, PASSWORD, PHONE } from '../e2e/harness';
import { listen } from '../school/listen';
import { School } from '../school/school';
import { countDrawnComponents } from './rendered';

const LOADS = 15;
const MOVES = 10;

const median = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 1];
const perLoad = async <T>(times: number, measure: () => Promise<T>) => {
  const results: T[] = [];
  for (let i = 0; i < times; i++) results.push(await measure());
  return results;
};

/** Tells how ours compares with what it is held against; too much makes the bench fail. */
const compare = (what: string, unit: string, ours: number, other: number, limit: number) => {
  const ratio = ours / other;
  if (!(ratio <= limit)) process.exitCode = 1;
  const verdict = ratio <= limit ? 'ok' : 'TOO MUCH';
  console.log(
    `${what}: ${ratio.toFixed(2)} (${Math.round(ours)} to ${Math.round(other)} ${unit}; at most ${limit}) ${verdict}`,
  );
};

const newPage = async (browser: Browser, viewport: typeof PHONE) => {
  const context = await browser.newContext({ viewport, locale: 'en-US' });
  const page = await context.newPage();
  // The runner wraps the functions that are sent to the page in calls of this.
  await page.addInitScript('globalThis.__name = (named) => named');
  return page;
};

/** Opens an address as a new visitor; tells the scripts that came and when the mark was there. */
const firstVisit = async (browser: Browser, address: string, mark: string) => {
  const page = await newPage(browser, PHONE);
  const scripts: Promise<Buffer>[] = [];
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response.body());
  });
  await page.addInitScript((selector) => {
    const look = () => {
      const found = document.querySelector<HTMLInputElement>(selector);
      if (found?.checkVisibility() && !found.disabled)
        Object.assign(window, { markedAt: performance.now() });
      else requestAnimationFrame(look);
    };
    look();
  }, mark);
  await page.goto(address);
  const markedAt = await page.waitForFunction(() => (window as { markedAt?: number }).markedAt);
  const ms = (await markedAt.jsonValue()) as number;
  await page.waitForLoadState('networkidle');
  const sizes = (await Promise.all(scripts)).map((script) => gzipSync(script).length);
  await page.context().close();
  return { ms, bytes: sizes.reduce((sum, size) => sum + size, 0) };
};

const compareFirstVisits = async (browser: Browser) => {
  const visits = await perLoad(LOADS, async () => ({
    app: await firstVisit(browser, 'http://localhost:4700/', 'input[type=password]'),
    control: await firstVisit(browser, 'http://bench.localhost:4700/', '[data-testid=hello]'),
  }));
  const bytes = (of: 'app' | 'control') => median(visits.map((visit) => visit[of].bytes));
  const ms = (of: 'app' | 'control') => median(visits.map((visit) => visit[of].ms));
  compare('Script of the log-in screen, compressed', 'bytes', bytes('app'), bytes('control'), 1.25);
  compare('Time to a usable log-in form', 'ms', ms('app'), ms('control'), 1.5);
};

const drawn = (page: Page) =>
  page.evaluate(
    () => (window as unknown as { counter: { drawnComponents: number } }).counter.drawnComponents,
  );

/** Tells how long the page has been at work since this was called. */
const watchWork = async (page: Page) => {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable');
  return async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return 1000 * metrics.find(({ name }) => name === 'TaskDuration')!.value;
  };
};

/** Plays the beginning of a lesson: what opening it costs, and a move to the next slide. */
const playLesson = async (
  browser: Browser,
  school: School,
  viewport: typeof PHONE,
  slides: number,
) => {
  const path = '/content_generator_v2/12/lessons/200/index.json';
  const lesson = await school.fetch(new Request(`http://activities.school.localhost${path}`));
  const body = await lesson.json();
  school.plan({
    service: 'activities',
    path,
    status: 200,
    body: { ...body, slides: body.slides.slice(0, slides) },
  });

  const page = await newPage(browser, viewport);
  await page.addInitScript(countDrawnComponents);
  const busyMs = await watchWork(page);
  await page.goto('http://gallery.localhost:4700/?lesson=12/200&language=en#lesson-player');
  const next = page.getByRole('button', { name: 'Continue', exact: true });
  await next.waitFor();
  await page.waitForTimeout(1500);
  const opening = { components: await drawn(page), ms: await busyMs() };

  const moves = await perLoad(Math.min(MOVES, slides - 1), async () => {
    const before = { components: await drawn(page), ms: await busyMs() };
    await next.click();
    await page.waitForTimeout(1200);
    return {
      components: (await drawn(page)) - before.components,
      ms: (await busyMs()) - before.ms,
    };
  });
  await page.context().close();
  return {
    opening,
    move: {
      components: median(moves.map((m) => m.components)),
      ms: median(moves.map((m) => m.ms)),
    },
  };
};

const compareLessons = async (browser: Browser, school: School) => {
  for (const [device, viewport] of Object.entries({ phone: PHONE, desktop: DESKTOP })) {
    const plays = await perLoad(3, async () => ({
      long: await playLesson(browser, school, viewport, 200),
      short: await playLesson(browser, school, viewport, 10),
    }));
    for (const step of ['opening', 'move'] as const) {
      for (const [value, unit] of [
        ['components', 'components drawn'],
        ['ms', 'ms of work'],
      ] as const) {
        const of = (length: 'long' | 'short') =>
          median(plays.map((play) => play[length][step][value]));
        const what = step === 'opening' ? 'Opening a lesson' : 'A move between slides';
        compare(`${what} of 200 slides against 10, ${device}`, unit, of('long'), of('short'), 1.5);
      }
    }
  }
};

/** Fills the first blank of a text, and types on in it; tells what each letter costs. */
const typeIntoText = async (browser: Browser, school: School, blanks: number) => {
  const text = 'I [[think]] so. '.repeat(blanks);
  school.plan({
    service: 'activities',
    path: '/content_generator_v2/12/lessons/1/index.json',
    status: 200,
    body: { slides: [{ templateName: 'TIB', text }] },
  });
  const page = await newPage(browser, PHONE);
  await page.addInitScript(countDrawnComponents);
  const busyMs = await watchWork(page);
  await page.goto('http://gallery.localhost:4700/?lesson=12/1&language=en#lesson-player');
  await page.getByRole('textbox').first().fill('t');
  // The explanation of the keys has come and gone by then.
  await page.waitForTimeout(3000);
  const letters = await perLoad(MOVES, async () => {
    const before = { components: await drawn(page), ms: await busyMs() };
    await page.keyboard.type('h');
    await page.waitForTimeout(200);
    return {
      components: (await drawn(page)) - before.components,
      ms: (await busyMs()) - before.ms,
    };
  });
  await page.context().close();
  return {
    components: median(letters.map((letter) => letter.components)),
    ms: median(letters.map((letter) => letter.ms)),
  };
};

/** Picks a word for the first blank of a text whose blanks all have the same three answers. */
const pickInText = async (browser: Browser, school: School, blanks: number) => {
  const text = 'I [[am]], you [[are]], he [[is]]. '.repeat(blanks / 3);
  school.plan({
    service: 'activities',
    path: '/content_generator_v2/12/lessons/1/index.json',
    status: 200,
    body: { slides: [{ templateName: 'DIB', text }] },
  });
  const page = await newPage(browser, PHONE);
  await page.addInitScript(countDrawnComponents);
  const busyMs = await watchWork(page);
  await page.goto('http://gallery.localhost:4700/?lesson=12/1&language=en#lesson-player');
  await page.getByRole('button', { name: 'Blank 1', exact: true }).waitFor();
  await page.waitForTimeout(3000);
  const before = { components: await drawn(page), ms: await busyMs() };
  await page.getByRole('button', { name: 'Blank 1', exact: true }).click();
  await page.getByRole('menuitem', { name: 'am', exact: true }).click();
  await page.waitForTimeout(1500);
  const after = { components: await drawn(page), ms: await busyMs() };
  await page.context().close();
  return { components: after.components - before.components, ms: after.ms - before.ms };
};

const compareTexts = async (browser: Browser, school: School) => {
  for (const [what, answer, least] of [
    ['A letter in a text', typeIntoText, 1],
    ['A word picked in a text', pickInText, 3],
  ] as const) {
    const runs = await perLoad(5, async () => ({
      long: await answer(browser, school, 30),
      short: await answer(browser, school, least),
    }));
    for (const [value, unit] of [
      ['components', 'components drawn'],
      ['ms', 'ms of work'],
    ] as const) {
      const of = (length: 'long' | 'short') => median(runs.map((run) => run[length][value]));
      const title = `${what} of 30 blanks against ${least}`;
      compare(title, unit, of('long'), of('short'), 1.5);
    }
  }
};

const main = async () => {
  const school = new School(PASSWORD);
  const server = await listen(school, 0, process.env.DIST);
  const browser = await launchBrowser(server.port);
  try {
    await compareFirstVisits(browser);
    await compareLessons(browser, school);
    await compareTexts(browser, school);
  } finally {
    await browser.close();
    server.close();
  }
};

main().catch((error) => {
  console.error(error);
  process.exit(1);
});

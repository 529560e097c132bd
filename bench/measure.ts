import type { Browser } from 'playwright-core';
import { gzipSync } from 'node:zlib';
import { DESKTOP, launchBrowser, PASSWORD, PHONE } from '../e2e/browser';
import { listen } from '../school/listen';
import { School } from '../school/school';
import { compareChats } from './chats';
import { compareHome } from './home';
import { compareLists } from './lists';
import { compareAnHour, compareMemory } from './memory';
import { compareNotifications } from './notifications';
import { compareOpenings } from './openings';
import { compare, drawn, median, newPage, perLoad, watchWork } from './page';
import { countDrawnComponents } from './rendered';

const LOADS = 15;
const MOVES = 10;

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
  // What comes later belongs to the time after the form, and would get lost with the page.
  page.removeAllListeners('response');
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
  // Without free access the app opens at the log-in.
  delete school.world.prod.device.remoteValues.lfaProductId;
  const server = await listen(school, 0, process.env.DIST);
  const browser = await launchBrowser(server.port);
  // The engine goes on compiling what runs often, which would count as memory that the app holds.
  const interpreter = await launchBrowser(
    server.port,
    '--js-flags=--no-opt --no-maglev --no-sparkplug',
  );
  try {
    await compareFirstVisits(browser);
    await compareHome(browser);
    await compareOpenings(browser, school);
    await compareMemory(interpreter, school);
    await compareAnHour(interpreter, school);
    await compareLessons(browser, school);
    await compareLists(browser, school);
    await compareNotifications(browser, school);
    await compareTexts(browser, school);
    await compareChats(browser, school);
  } finally {
    await browser.close();
    await interpreter.close();
    server.close();
  }
};

main().catch((error) => {
  console.error(error);
  process.exit(1);
});

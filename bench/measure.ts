import type { Browser } from '@playwright/test';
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
import { compare, LETTERS, newMeasuredPage, newPage, repeat, typeSlowly, type Pair } from './page';
import { countFirstModules } from './phone';

const VISITS = 25;
const MOVES = 5;
/** The time limit for all measurements in one browser. They usually take half as long. */
const TIMEOUT_MS = 8 * 60_000;

const LOG_IN = { url: 'http://localhost:4700/', selector: 'input[type=password]' };
const CONTROL = { url: 'http://bench.localhost:4700/', selector: '[data-testid=hello]' };
type MeasuredPage = typeof LOG_IN;

/** Opens a page as a new visitor, and returns the time until the selected element is ready. */
const firstVisit = async (browser: Browser, { url, selector }: MeasuredPage) => {
  const page = await newPage(browser, PHONE);
  await page.addInitScript((css) => {
    const checkElement = () => {
      const found = document.querySelector<HTMLInputElement>(css);
      if (found?.checkVisibility() && !found.disabled)
        Object.assign(window, { readyAt: performance.now() });
      else requestAnimationFrame(checkElement);
    };
    checkElement();
  }, selector);
  await page.goto(url, { waitUntil: 'commit' });
  const readyAt = await page.waitForFunction(() => (window as { readyAt?: number }).readyAt);
  const ms = (await readyAt.jsonValue()) as number;
  await page.context().close();
  return ms;
};

/** Returns the compressed size of the scripts that a page loads until the network is idle. */
const scriptBytes = async (browser: Browser, { url, selector }: MeasuredPage) => {
  const page = await newPage(browser, PHONE);
  const scripts: Promise<Buffer>[] = [];
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response.body());
  });
  await page.goto(url);
  await page.locator(selector).waitFor();
  await page.waitForLoadState('networkidle');
  // Stops collecting scripts before the page is closed below. A script that is still loading then couldn't be
  // read.
  page.removeAllListeners('response');
  const sizes = (await Promise.all(scripts)).map((script) => gzipSync(script).length);
  await page.context().close();
  return sizes.reduce((sum, size) => sum + size, 0);
};

const compareFirstVisits = async (browser: Browser) => {
  const bytes: Pair = [await scriptBytes(browser, LOG_IN), await scriptBytes(browser, CONTROL)];
  compare('Script of the log-in screen, compressed', 'bytes', [bytes], 1.25);
  const visits = await repeat(VISITS, async (): Promise<Pair> => [
    await firstVisit(browser, LOG_IN),
    await firstVisit(browser, CONTROL),
  ]);
  // On a fast machine, the same code has a ratio between 1.4 and 1.5.
  compare('Time to a usable log-in form', 'ms', visits, 1.75);
};

/** Measures the rendering and CPU time for opening a lesson, and for moving to the next slide. */
const measureLesson = async (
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

  const { page, getTotals, getCost } = await newMeasuredPage(browser, viewport);
  await page.goto('http://gallery.localhost:4700/?lesson=12/200&language=en#lesson-player');
  const next = page.getByRole('button', { name: 'Continue', exact: true });
  await next.waitFor();
  await page.waitForTimeout(1500);
  const opening = await getTotals();
  const move = await getCost(async () => {
    for (let moved = 0; moved < MOVES; moved++) {
      await next.click();
      await page.waitForTimeout(1200);
    }
  }, MOVES);
  await page.context().close();
  return { opening, move };
};

const compareLessons = async (browser: Browser, school: School) => {
  for (const [device, viewport] of Object.entries({ phone: PHONE, desktop: DESKTOP })) {
    const plays = await repeat(3, async () => ({
      long: await measureLesson(browser, school, viewport, 200),
      short: await measureLesson(browser, school, viewport, 10),
    }));
    for (const step of ['opening', 'move'] as const) {
      for (const [value, unit] of [
        ['components', 'rendered components'],
        ['ms', 'ms of CPU time'],
      ] as const) {
        const pairs = plays.map(({ long, short }): Pair => [long[step][value], short[step][value]]);
        const label = step === 'opening' ? 'Opening a lesson' : 'Moving to the next slide';
        compare(`${label} of 200 slides against 10, ${device}`, unit, pairs, 1.5);
      }
    }
  }
};

/** Measures the rendering and CPU time for each letter typed into the first blank of a text. */
const typeIntoText = async (browser: Browser, school: School, blanks: number) => {
  const text = 'I [[think]] so. '.repeat(blanks);
  school.plan({
    service: 'activities',
    path: '/content_generator_v2/12/lessons/1/index.json',
    status: 200,
    body: { slides: [{ templateName: 'TIB', text }] },
  });
  const { page, getCost } = await newMeasuredPage(browser, PHONE);
  await page.goto('http://gallery.localhost:4700/?lesson=12/1&language=en#lesson-player');
  await page.getByRole('textbox').first().fill('t');
  // The player shows a legend of keyboard shortcuts for some seconds. Its rendering must not be measured.
  await page.waitForTimeout(3000);
  const letter = await getCost(() => typeSlowly(page), LETTERS);
  await page.context().close();
  return letter;
};

/** Measures the rendering and CPU time for picking a word for the first blank of a text. */
const pickInText = async (browser: Browser, school: School, blanks: number) => {
  const text = 'I [[am]], you [[are]], he [[is]]. '.repeat(blanks / 3);
  school.plan({
    service: 'activities',
    path: '/content_generator_v2/12/lessons/1/index.json',
    status: 200,
    body: { slides: [{ templateName: 'DIB', text }] },
  });
  const { page, getCost } = await newMeasuredPage(browser, PHONE);
  await page.goto('http://gallery.localhost:4700/?lesson=12/1&language=en#lesson-player');
  const blank = page.getByRole('button', { name: 'Blank 1', exact: true });
  await blank.waitFor();
  await page.waitForTimeout(3000);
  const picked = await getCost(async () => {
    await blank.click();
    await page.getByRole('menuitem', { name: 'am', exact: true }).click();
    await page.waitForTimeout(1500);
  });
  await page.context().close();
  return picked;
};

const compareTexts = async (browser: Browser, school: School) => {
  for (const [label, measureAnswer, least] of [
    ['Typing a letter in a text', typeIntoText, 1],
    ['Picking a word in a text', pickInText, 3],
  ] as const) {
    const runs = await repeat(3, async () => ({
      long: await measureAnswer(browser, school, 30),
      short: await measureAnswer(browser, school, least),
    }));
    for (const [value, unit] of [
      ['components', 'rendered components'],
      ['ms', 'ms of CPU time'],
    ] as const) {
      const pairs = runs.map(({ long, short }): Pair => [long[value], short[value]]);
      compare(`${label} of 30 blanks against ${least}`, unit, pairs, 1.5);
    }
  }
};

/** Gives measurements their own browser and local school, so that parallel ones don't disturb them. */
const measure = async (
  compareAll: (browser: Browser, school: School) => Promise<void>,
  ...switches: string[]
) => {
  const school = new School(PASSWORD);
  // Turns off free access (LFA), so that the app opens at the log-in screen.
  delete school.db.prod.device.remoteValues.lfaProductId;
  const server = await listen(school, 0, process.env.DIST);
  const browser = await launchBrowser(server.port, ...switches);
  // Closes the browser if a measurement hangs, because Playwright has no timeout for code that runs in a
  // page. The pending call then throws, and the error shows where the benchmark was stuck.
  const timeout = setTimeout(
    () => browser.close({ reason: 'The measurement timed out' }),
    TIMEOUT_MS,
  );
  try {
    await compareAll(browser, school);
  } finally {
    clearTimeout(timeout);
    await browser.close();
    server.close();
  }
};

const main = async () => {
  // These measurements run alone, because parallel work would increase the elapsed time that they measure.
  await measure(async (browser, school) => {
    await compareFirstVisits(browser);
    await compareHome(browser);
    await compareOpenings(browser, school);
  });
  // Turns off V8's optimizing compilers, because their output would count as memory that the app uses.
  const interpreted = '--js-flags=--no-opt --no-maglev --no-sparkplug';
  await Promise.all([
    countFirstModules(),
    measure(compareAnHour, interpreted),
    measure(compareMemory, interpreted),
    measure(compareLessons),
    measure(async (browser, school) => {
      await compareLists(browser, school);
      await compareNotifications(browser, school);
    }),
    measure(async (browser, school) => {
      await compareTexts(browser, school);
      await compareChats(browser, school);
    }),
  ]);
};

main().catch((error) => {
  console.error(error);
  process.exit(1);
});

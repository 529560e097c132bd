/// <reference lib="dom.iterable" />
import assert from 'node:assert/strict';
import type { Page, Request } from '@playwright/test';
import type { Language } from '../school/messages';
import type { School } from '../school/school';
import { checkLook } from './check-look';
import { enlargeTexts } from './enlarge-texts';
import { showFibers } from './insides';
import { checkAccess, DESKTOP, PHONE, signInOf, startSchool, test } from './harness';
import { texts } from './texts';

const LANGUAGES: Language[] = ['en', 'es', 'pt', 'tr'];
const SMALL_PHONE = { width: 320, height: 568 };
/**
 * Texts are sized in points that the browser's own text size doesn't reach, so students enlarge the
 * page, which leaves a window of half the size.
 */
const ENLARGED = { width: DESKTOP.width / 2, height: DESKTOP.height / 2 };
/** Phones enlarge the texts alone, and many are low. */
const LOW_PHONE = { width: 375, height: 667 };
const LARGE_TEXTS = { ...LOW_PHONE, texts: 2 };
/** The large texts stay, so they come last. */
const SIZES = [SMALL_PHONE, PHONE, ENLARGED, DESKTOP, LARGE_TEXTS];
type Size = { width: number; height: number; texts?: number };
const nameOf = ({ width, height, texts }: Size) =>
  `${width}x${height}${texts ? ` with texts of ${100 * texts} %` : ''}`;

/** Waits until no text moves any more. */
const rest = (page: Page) =>
  page.evaluate(async () => {
    await document.fonts.ready;
    const picture = () =>
      [...document.querySelectorAll('[dir=auto],img,button,[role=button]')]
        .map((element) => {
          const { x, y, width } = element.getBoundingClientRect();
          return `${element.textContent} ${Math.round(x)} ${Math.round(y)} ${Math.round(width)}`;
        })
        .join();
    let last = '';
    let calm = 0;
    // Some screens never rest: a clock, a moving picture.
    for (let turn = 0; calm < 4 && turn < 40; turn++) {
      const now = picture();
      calm =
        now === last && !document.querySelector('[role=progressbar]:not([aria-valuenow])')
          ? calm + 1
          : 0;
      last = now;
      await new Promise((done) => setTimeout(done, 50));
    }
  });

/** Waits until nothing loads either. */
const settle = async (page: Page, underway: Set<Request>) => {
  // Some pages never stop asking for more.
  const deadline = Date.now() + 5000;
  do await rest(page);
  while (underway.size && Date.now() < deadline);
};

/** What the page asks for and has not got yet, apart from what flows on for ever. */
const requestsOf = (page: Page) => {
  const underway = new Set<Request>();
  page.on('request', (request) => {
    if (request.isNavigationRequest() && request.frame() === page.mainFrame()) underway.clear();
    if (!/^(eventsource|media)$/.test(request.resourceType())) underway.add(request);
  });
  for (const end of ['requestfinished', 'requestfailed'] as const)
    page.on(end as 'requestfinished', (request) => underway.delete(request));
  return underway;
};

/** What a window has to be high for a picture of all that the screen can scroll to. */
const fullHeight = (page: Page) =>
  page.evaluate(() => {
    const hidden = [...document.querySelectorAll('*')]
      .filter((element) => /auto|scroll/.test(getComputedStyle(element).overflowY))
      .map(({ scrollHeight, clientHeight }) => scrollHeight - clientHeight);
    return innerHeight + Math.max(0, ...hidden);
  });

/**
 * Goes to a place by the names of its routes, from the outside in, as `openApp` does in Jest; without
 * any it leaves all that is open and begins anew.
 */
const goTo = async (page: Page, at: string[] = [], params?: object) => {
  await showFibers(page);
  await page.evaluate(
    async ({ at, params }) => {
      type Navigation = {
        getRootState?: () => { routes: { name: string }[] };
        resetRoot: (state: object) => void;
        navigate: (...at: unknown[]) => void;
      };
      const navigation = window.fibers
        .all()
        .map(({ memoizedProps }) => memoizedProps?.value as Navigation | undefined)
        .find((value) => value?.getRootState);
      if (!navigation?.getRootState) throw new Error('The app has no navigation yet');
      const [name, ...inner] = at;
      if (!name) {
        navigation.resetRoot({ routes: [{ name: navigation.getRootState().routes[0].name }] });
        return;
      }
      const nested = inner.reduceRight<object | undefined>(
        (below, screen) => ({ screen, params: below }),
        params,
      );
      navigation.navigate(name, nested);
      // A name that no navigator knows is ignored without a word.
      const wanted = `"name":${JSON.stringify(at.at(-1))}`;
      const deadline = Date.now() + 5000;
      while (!JSON.stringify(navigation.getRootState()).includes(wanted)) {
        if (Date.now() > deadline) throw new Error(`There is no way to ${at.join(' / ')}`);
        await new Promise((done) => setTimeout(done, 50));
      }
    },
    { at, params },
  );
};

/** Goes to another slide of the lesson that is open, counted from 0. */
export const slide =
  (place: number) =>
  async ({ page }: Visit) => {
    await showFibers(page);
    await page.evaluate((place) => {
      type Player = { changeSlide?: (place: number) => void; slides?: unknown[]; place?: object };
      const players = window.fibers.all().map(({ memoizedProps }) => memoizedProps as Player);
      const player = players.find((props) => props?.changeSlide && props.slides);
      if (!player?.changeSlide) throw new Error('No lesson is open');
      // The older format counts its slides from 1.
      player.changeSlide(player.place ? place + 1 : place);
    }, place);
  };

type Visit = {
  page: Page;
  /** The text of a key in the student's language, its places filled. */
  say: (key: string, places?: Record<string, string | number>) => string;
  /** Presses the button, link, tab or option that says this. */
  press: (key: string, places?: Record<string, string | number>) => Promise<void>;
};

export type Screen = {
  /** The student's user name; nobody is signed in without one. */
  as?: string;
  /** Route names from the outside in, and the parameters of the last one. */
  at?: string[];
  params?: object;
  /** Whatever leads on from there, in any language. */
  then?: (visit: Visit) => Promise<unknown>;
  /** What opens there one after the other, by name. These are looked at with large texts only. */
  next?: Record<string, (visit: Visit) => Promise<unknown>>;
  /** Set where it is looked at with large texts only, too. */
  isForTexts?: boolean;
  /** Brings the school into the situation that the screen needs. */
  given?: (school: School) => unknown;
  /** Set where the school offers free access to visitors. */
  freeAccess?: boolean;
  /** Texts that may be cut or broken there, because their design says so. */
  mayBeCut?: RegExp;
};

export const asMaria = (at: string[], more: Partial<Screen> = {}): Screen => ({
  as: 'maria',
  at,
  ...more,
});
export const asOmar = (at: string[], more: Partial<Screen> = {}): Screen => ({
  as: 'omar',
  at,
  ...more,
});

const textSizes = process.env.TEXTS?.split(',').map((percent) => Number(percent) / 100);
/** Whether also to look at what takes long and seldom changes. */
export const isThorough = !!(process.env.ALL_LOOKS || textSizes);

/**
 * Turkish has the longest words, so it shows at every size; the others take turns on the smallest.
 * With ALL_LOOKS=1 each screen shows in all of them everywhere, with TEXTS=150,200 on a low phone with
 * texts of these sizes. Pictures alone are English ones.
 */
const sizesFor = (language: Language, index: number, isForTexts?: boolean): Size[] => {
  if (process.env.ALL_LOOKS) return SIZES;
  if (textSizes) return textSizes.map((texts) => ({ ...LOW_PHONE, texts }));
  if (isForTexts) return language === 'tr' ? [LARGE_TEXTS] : [];
  if (process.env.LOOKS) return language === 'en' ? [PHONE, DESKTOP] : [];
  if (language === 'tr') return SIZES;
  return LANGUAGES[index % 3] === language ? [SMALL_PHONE] : [];
};

const visitOf = (page: Page, language: Language): Visit => {
  const say: Visit['say'] = (key, places = {}) => {
    assert.ok(texts[key], `There is no text "${key}"`);
    return Object.entries(places).reduce(
      (text, [place, value]) => text.replace(`\${${place}}`, `${value}`),
      texts[key][language],
    );
  };
  const controls = 'button,a,[role=button],[role=tab],[role=radio],[role=checkbox]';
  const press: Visit['press'] = (key, places) => {
    const text = say(key, places);
    const named = page.locator(controls).filter({ hasText: text }).or(page.getByLabel(text));
    return named.filter({ visible: true }).last().click();
  };
  return { page, say, press };
};

/** A page that shows one screen after another, and starts the app only for another student or situation. */
const openStage = async (page: Page, language: Language, school: School) => {
  const underway = requestsOf(page);
  let openFor: string | undefined;
  /** What the device keeps of a student who has seen nothing yet. */
  let fresh: Record<string, string>;
  const keepOnly = (items: Record<string, string>) =>
    page.evaluate((those) => {
      localStorage.clear();
      Object.assign(localStorage, those);
    }, items);

  const start = async (screen: Screen) => {
    await page.goto('http://localhost:4700/favicon.ico');
    fresh = {
      PREFERRED_LANG: language,
      ...(screen.as && { user: JSON.stringify(signInOf(school, screen.as)) }),
    };
    await keepOnly(fresh);
    // What it still loads is waited for below.
    await page.goto('http://localhost:4700/', { waitUntil: 'commit' });
  };

  return async (screen: Screen) => {
    const { device, students } = school.world.prod;
    if (!screen.freeAccess) delete device.remoteValues.lfaProductId;
    students.forEach((student) => (student.preferredLang = language));
    screen.given?.(school);
    const situation = screen.given ? undefined : `${screen.as} ${screen.freeAccess}`;
    const isOpen = situation && situation === openFor;
    // Unless all goes well, the next screen has a fresh start.
    openFor = undefined;
    await page.setViewportSize(SMALL_PHONE);
    if (isOpen) {
      await keepOnly(fresh);
      await goTo(page);
    }
    // What asks before it closes stays.
    const isStarted = !isOpen || (await page.locator('[aria-modal]').count()) > 0;
    if (isStarted) await start(screen);
    await page.locator('input,button,[role=button],[role=tab],[role=radio]').first().waitFor();
    if (screen.at) {
      // What a start brings may lead elsewhere.
      if (isStarted) await settle(page, underway);
      await goTo(page, screen.at, screen.params);
    }
    await screen.then?.(visitOf(page, language));
    await settle(page, underway);
    openFor = situation;
  };
};

/** Shows what is open in a window of this size, however often that makes the screen draw anew. */
const showAt = async (page: Page, { width, height, texts }: Size) => {
  const now = page.viewportSize();
  if (now?.width !== width || now.height !== height) {
    await page.setViewportSize({ width, height });
    // The app hears of it with the next picture, and takes the texts for small again.
    await page.evaluate(() => new Promise(requestAnimationFrame));
    await rest(page);
  }
  for (let turn = 0; texts && turn < 5 && (await enlargeTexts(page, texts)); turn++)
    await rest(page);
};

const keepPicture = async (page: Page, name: string, size: Size) => {
  await showAt(page, { ...size, height: await fullHeight(page) });
  await page.screenshot({ path: `${process.env.LOOKS}/${name.replace(/\W+/g, '-')}.png` });
};

/** How many screens one page shows at most, so that no language keeps the others waiting. */
const SHARE = 9;

/** Shows every screen in several languages and sizes. With LOOKS=<folder> it keeps pictures. */
export const checkScreens = (screens: Record<string, Screen>) =>
  test.describe('every text has its place', () => {
    for (const language of LANGUAGES.toReversed()) {
      const all = Object.entries(screens)
        .map(([name, screen], index) => ({
          name,
          screen,
          sizes: sizesFor(language, index, screen.isForTexts),
        }))
        .filter(({ sizes }) => sizes.length);
      // Side by side are those of one student.
      const order = ({ screen }: (typeof all)[0]) => `${!!screen.given} ${screen.as}`;
      all.sort((a, b) => order(a).localeCompare(order(b)));
      while (all.length) {
        const share = all.splice(0, SHARE);
        // A student has one language, so each language has a school of its own.
        test.describe(language, () => {
          // One after another: the page stays.
          test.describe.configure({ mode: 'default' });
          const { school, open } = startSchool({ freeAccess: true, arePagesKept: true });
          let page: Page;
          let show: Awaited<ReturnType<typeof openStage>>;
          test.beforeEach(async () => {
            if (page && !page.isClosed()) return;
            page = await open('/favicon.ico', { locale: language });
            show = await openStage(page, language, school);
          });
          for (const { name, screen, sizes } of share) {
            test(name, async () => {
              await show(screen);
              const faults: string[] = [];
              for (const size of sizes) {
                await showAt(page, size);
                if (language === 'tr' && size === DESKTOP) {
                  // What lies under the mouse has another ground.
                  await page.mouse.move(0, 0);
                  await checkAccess(page, { contrasts: true });
                }
                const found = await checkLook(page);
                faults.push(
                  ...found
                    .filter((fault) => !screen.mayBeCut?.test(fault))
                    .map((fault) => `${nameOf(size)} ${fault}`),
                );
                if (process.env.LOOKS) {
                  await keepPicture(page, `${name}-${language}-${nameOf(size)}`, size);
                }
              }
              const last = sizes.at(-1)!;
              for (const [step, open] of last.texts ? Object.entries(screen.next ?? {}) : []) {
                await open(visitOf(page, language));
                await rest(page);
                await showAt(page, last);
                const found = await checkLook(page);
                faults.push(
                  ...found
                    .filter((fault) => !screen.mayBeCut?.test(fault))
                    .map((fault) => `${nameOf(last)}, ${step}: ${fault}`),
                );
                if (process.env.LOOKS) await keepPicture(page, `${name}-${step}-${language}`, last);
              }
              assert.deepEqual(faults, []);
            });
          }
        });
      }
    }
  });

import { after } from 'node:test';
import { isDeepStrictEqual } from 'node:util';
import type { BrowserContext, BrowserContextOptions, Page } from 'playwright-core';
import { listen } from '../school/listen';
import type { School } from '../school/school';
import { isFirefox, launchBrowser, launchFirefox } from './browser';
import { emptyContext } from './insides';

/** A page lives for seconds here, in which compiling its code for speed costs more than it saves. */
const BRIEF_PAGES = '--js-flags=--no-opt --no-maglev';

/** Contexts that hold something which emptying leaves in them; they are closed instead. */
export const spent = new WeakSet<BrowserContext>();

/** What is changed through DevTools, emptying doesn't know. */
const mindDevTools = (context: BrowserContext) => {
  const { newCDPSession } = context;
  context.newCDPSession = (page) => {
    spent.add(context);
    return newCDPSession.call(context, page);
  };
};

const openDesk = async () => {
  let school: School | undefined;
  const gone = new Response(null, { status: 503 });
  const server = await listen(
    { fetch: async (request) => school?.fetch(request) ?? gone.clone() },
    0,
    process.env.DIST,
    { isBuildFinal: true },
  );
  const browser = isFirefox
    ? await launchFirefox(server.port)
    : await launchBrowser(server.port, BRIEF_PAGES);
  let kept: { context: BrowserContext; options: BrowserContextOptions } | undefined;
  let isKeptTaken = false;

  const empty = async (options: BrowserContextOptions) => {
    const context = await emptyContext(browser, options);
    mindDevTools(context);
    kept = { context, options };
    return context;
  };

  return {
    /** A page of a new visitor. */
    newPage: async (options: BrowserContextOptions): Promise<Page> => {
      if (isKeptTaken || isFirefox) return (await browser.newContext(options)).newPage();
      isKeptTaken = true;
      const isReady = kept && isDeepStrictEqual(kept.options, options);
      const context = isReady ? kept!.context : await empty(options);
      return context.pages()[0] ?? context.newPage();
    },
    /** What the visitors see now, for the log of a scenario that failed. */
    describe: async () => {
      const pages = browser.contexts().flatMap((context) => context.pages());
      const views = pages.map(async (page) => {
        const view = await page.locator('body').ariaSnapshot({ timeout: 2000 }).catch(String);
        return `${page.url()}\n${view.slice(0, 5000)}`;
      });
      return (await Promise.all(views)).join('\n---\n');
    },
    /** Closes all pages, and with them whatever waits for one. */
    stop: (reason: string) =>
      Promise.all(browser.contexts().map((context) => context.close({ reason }))),
    /** Ends what the last visitors left open. */
    tidy: async () => {
      // A file that runs alone ends its browser first.
      if (!browser.isConnected()) return;
      const ended = browser.contexts().filter((one) => one !== kept?.context || spent.has(one));
      await Promise.all(ended.map((context) => context.close()));
      if (kept && isKeptTaken) {
        // Playwright leaves these as they are, and a permission that was granted denies all others.
        // The scenario may have closed the context itself.
        await kept.context.setOffline(false).catch(() => {});
        await kept.context.clearPermissions().catch(() => {});
        // A page that reloads just now can't be emptied; an option that nobody uses gets a new context.
        await empty(kept.options).catch(() => empty({ javaScriptEnabled: false }));
      }
      isKeptTaken = false;
    },
    sitDown: (next: School | undefined) => {
      school = next;
    },
    close: async () => {
      await browser.close();
      server.close();
    },
  };
};

type OpenDesk = Awaited<ReturnType<typeof openDesk>>;
const all: OpenDesk[] = [];
const free: OpenDesk[] = [];

/** A browser at a school, taken over from the file before where one has ended. */
export const takeDesk = async (school: School) => {
  let desk = free.pop();
  if (!desk) {
    desk = await openDesk();
    all.push(desk);
  }
  const { newPage, describe, stop, tidy, sitDown } = desk;
  sitDown(school);
  const leave = async () => {
    await tidy();
    sitDown(undefined);
    free.push(desk);
  };
  return { newPage, describe, stop, tidy, leave };
};
export type Desk = Awaited<ReturnType<typeof takeDesk>>;

export const closeDesks = () => Promise.all(all.splice(0).map(({ close }) => close()));
after(closeDesks);

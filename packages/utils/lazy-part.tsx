import { canStartAnew, reportError, restartApp } from '@talkvane/platform';
import { useEffect, useState, type ComponentType, type ReactNode } from 'react';

/** The pauses between the tries that a student doesn't see. */
const PAUSES_MS = [500, 1500];
const LONG_PAUSE_MS = 15_000;

/** After this a connection has stalled, and the student is told. What comes later still counts. */
const PATIENCE_MS = 30_000;

const noop = () => {};
const pause = (ms: number) => new Promise((done) => setTimeout(done, ms));
const giveUp = async () => {
  await pause(PATIENCE_MS);
  throw new Error('The code of a part did not come in time');
};

export type Load<Props> = () => Promise<ComponentType<Props>>;

type StandIns<Props> = {
  /** Shown until the code is there; nothing for what nobody misses at once. */
  waiting?: ReactNode | ((props: Props) => ReactNode);
  /** Shown when the code can't be had. Without this the part goes on trying and stays unseen. */
  Failed?: ComponentType<Props & { tryAgain: () => void }>;
};

export type LazyPart<Props> = ComponentType<Props> & {
  /** Has the code come before the part is drawn. Whoever draws it asks again for what was lost. */
  fetchAhead: () => Promise<void>;
};

/**
 * A component whose code the browser fetches when it is first drawn.
 *
 * `lazyPart(() => import('./Calendar').then((module) => module.Calendar), { waiting, Failed })`
 */
export const lazyPart = <Props extends object>(
  load: Load<Props>,
  { waiting = null, Failed }: StandIns<Props> = {},
): LazyPart<Props> => {
  let loaded: ComponentType<Props> | undefined;
  let request: Promise<void> | undefined;
  const ask = async () => {
    try {
      loaded = await load();
    } catch (error) {
      request = undefined;
      throw error;
    }
  };
  /**
   * One request, however many want the part: a second one, made while the first is on its way, could
   * find the code without what it is built on.
   */
  const fetchCode = () => (request ??= ask());

  let running: Promise<void> | undefined;
  let failures = 0;

  const tryFor = async () => {
    for (let tries = 0; ; tries++) {
      try {
        await (Failed ? Promise.race([fetchCode(), giveUp()]) : fetchCode());
        return;
      } catch (error) {
        const ms = PAUSES_MS[tries] ?? (Failed ? undefined : LONG_PAUSE_MS);
        // What arrived but doesn't run will not run later either.
        const isLost = error instanceof Error && error.name === 'AsyncRequireError';
        if (ms === undefined || !isLost) {
          failures += 1;
          reportError(error);
          return;
        }
        await pause(ms);
      }
    }
  };

  const Part = (props: Props) => {
    const Loaded = loaded;
    const [state, setState] = useState<'waiting' | 'settled'>('waiting');

    useEffect(() => {
      if (Loaded || state === 'settled') return;
      let isThere = true;
      running ??= tryFor().finally(() => (running = undefined));
      running.then(() => isThere && setState('settled'));
      return () => {
        isThere = false;
      };
    }, [Loaded, state]);

    useEffect(() => {
      if (Loaded || state === 'waiting') return;
      // Phones bring their code along.
      const onOnline = () => setState('waiting');
      globalThis.addEventListener?.('online', onOnline);
      return () => globalThis.removeEventListener?.('online', onOnline);
    }, [Loaded, state]);

    if (Loaded) return <Loaded {...props} />;
    if (state === 'waiting') return typeof waiting === 'function' ? waiting(props) : waiting;
    if (!Failed) return null;
    // A new version of the app may have taken the place of the code: only a fresh start finds it.
    const tryAgain = async () => {
      if (failures > 1 && (await canStartAnew())) restartApp();
      else setState('waiting');
    };
    return <Failed {...props} tryAgain={tryAgain} />;
  };
  return Object.assign(Part, { fetchAhead: () => fetchCode().then(noop, noop) });
};

import { lazy, type ComponentType } from 'react';

const PAUSE_MS = 2000;

/**
 * A component whose code the browser fetches when it is first drawn; put a `Suspense` around it.
 * A lost connection is tried again, since a failure would be remembered for good.
 *
 * `lazyPart(() => import('./Calendar').then((module) => module.Calendar))`
 */
export const lazyPart = <Props extends object>(load: () => Promise<ComponentType<Props>>) => {
  const keepTrying = (): Promise<{ default: ComponentType<Props> }> =>
    load().then(
      (component) => ({ default: component }),
      (error) => {
        // What arrived but doesn't run will not run later either.
        if (error?.name !== 'AsyncRequireError') throw error;
        return new Promise((done) => setTimeout(done, PAUSE_MS)).then(keepTrying);
      },
    );
  return lazy(keepTrying);
};

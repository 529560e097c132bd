import { lazy, Suspense, type ComponentType, type ReactNode } from 'react';

const PAUSE_MS = 2000;

/**
 * A component whose code the browser fetches when it is first drawn; `waiting` stands in its place.
 * A lost connection is tried again, since a failure would be remembered for good.
 *
 * `lazyPart(() => import('./Calendar').then((module) => module.Calendar))`
 */
export const lazyPart = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  waiting?: ReactNode,
): ComponentType<Props> => {
  const keepTrying = (): Promise<{ default: ComponentType<Props> }> =>
    load().then(
      (component) => ({ default: component }),
      (error) => {
        // What arrived but doesn't run will not run later either.
        if (error?.name !== 'AsyncRequireError') throw error;
        return new Promise((done) => setTimeout(done, PAUSE_MS)).then(keepTrying);
      },
    );
  const Loaded = lazy(keepTrying);

  return function LazyPart(props: Props) {
    return (
      <Suspense fallback={waiting}>
        <Loaded {...props} />
      </Suspense>
    );
  };
};

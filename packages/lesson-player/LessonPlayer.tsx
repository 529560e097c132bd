import { lazy, Suspense } from 'react';
import type { LessonPlayerProps } from './Player';
import { LoadingView } from './provider/LoadingView';

const PAUSE_MS = 2000;

/** A lost connection is tried again: a failure would be remembered for good. */
const load = (): Promise<typeof import('./Player')> =>
  import('./Player').catch(() => new Promise((done) => setTimeout(done, PAUSE_MS)).then(load));

// Browsers fetch the activities with the first lesson, not with the log-in screen.
const Player = lazy(load);

/** Plays one lesson from its bookmark to the finish slide. */
export const LessonPlayer = (props: LessonPlayerProps) => (
  <Suspense fallback={<LoadingView />}>
    <Player {...props} />
  </Suspense>
);

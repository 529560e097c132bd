import { lazyPart } from '@talkvane/utils';
import { Suspense } from 'react';
import type { LessonPlayerProps } from './Player';
import { LoadingView } from './provider/LoadingView';

// Browsers fetch the activities with the first lesson, not with the log-in screen.
const Player = lazyPart(() => import('./Player').then((module) => module.default));

/** Plays one lesson from its bookmark to the finish slide. */
export const LessonPlayer = (props: LessonPlayerProps) => (
  <Suspense fallback={<LoadingView />}>
    <Player {...props} />
  </Suspense>
);

import { FailedState } from '@talkvane/components';
import { lazyWithPreload } from '@talkvane/utils';
import { LoadingView } from './provider/LoadingView';

const PlayerFailed = ({ tryAgain }: { tryAgain: () => void }) => <FailedState onRetry={tryAgain} />;

/**
 * Plays one lesson from its bookmark to the finish slide. Lazy-loaded, so that browsers only download the
 * activities when a lesson opens.
 */
export const LessonPlayer = lazyWithPreload(
  () => import('./Player').then((module) => module.default),
  {
    fallback: ({ fallback = <LoadingView /> }) => fallback,
    Failed: PlayerFailed,
  },
);

import { FailedState } from '@talkvane/components';
import { lazyPart } from '@talkvane/utils';
import { LoadingView } from './provider/LoadingView';

const PlayerFailed = ({ tryAgain }: { tryAgain: () => void }) => <FailedState onRetry={tryAgain} />;

/**
 * Plays one lesson from its bookmark to the finish slide. Browsers fetch the activities with the
 * first lesson, not with the log-in screen.
 */
export const LessonPlayer = lazyPart(() => import('./Player').then((module) => module.default), {
  waiting: ({ late = <LoadingView /> }) => late,
  Failed: PlayerFailed,
});

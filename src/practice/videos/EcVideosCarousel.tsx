import { untilItAnswers, videoLessons } from '@talkvane/platform';
import { useQuery } from '@tanstack/react-query';
import { useRef } from 'react';
import { useErrands } from '../../unsent/useErrands';
import {
  ImmersionCarousel,
  type ImmersionCarouselHandle,
  type ImmersionCarouselProps,
} from '../carousel/ImmersionCarousel';
import { useProvidersWord } from '../carousel/useOnReturn';
import { CourseContentType } from '../immersion-course';
import { useEnglishCentral } from './useEnglishCentral';

const ASK_AGAIN_MS = 10_000;

const secondsSince = (time = Date.now()) => Math.round((Date.now() - time) / 1000);

type Props = Partial<ImmersionCarouselProps> & { title: string };

/** Videos of the outside provider, which alone knows whether one was watched to its end. */
export const EcVideosCarousel = (props: Props) => {
  const carousel = useRef<ImmersionCarouselHandle>(null);
  const askProvider = useProvidersWord();
  const { currentActivity, startActivityWithItem, loading } = useEnglishCentral(
    ({ id, dialogId, startTime }) => {
      const seconds = secondsSince(startTime);
      void askProvider(async () => {
        const isComplete = await videoLessons.isActivityComplete(dialogId);
        void carousel.current?.updateActivityProgress(id, isComplete, seconds);
      }, `Error retrieving English Central progress for dialogId ${dialogId}`);
    },
  );
  const { hold } = useErrands();
  const { id = 0, dialogId = 0, startTime } = currentActivity ?? {};
  // The player tells only of its own end, and the student may close the app instead.
  useQuery({
    queryKey: ['watched-video', dialogId],
    queryFn: async () => {
      const isComplete = await videoLessons.isActivityComplete(dialogId);
      if (isComplete) hold({ type: 'Practice', id, seconds: secondsSince(startTime) });
      return isComplete;
    },
    enabled: !!startTime,
    refetchInterval: (query) => untilItAnswers(query) || (!query.state.data && ASK_AGAIN_MS),
    gcTime: 0,
  });
  return (
    <ImmersionCarousel
      type={CourseContentType.VIDEOS}
      gamificationCompletionType="COMPLETE_PRACTICE_VIDEO"
      goToActivity={startActivityWithItem}
      {...props}
      ref={carousel}
      loadingActivityId={loading ? currentActivity?.id : undefined}
    />
  );
};

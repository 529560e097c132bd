import { videoLessons } from '@talkvane/platform';
import { useRef } from 'react';
import {
  ImmersionCarousel,
  type ImmersionCarouselHandle,
  type ImmersionCarouselProps,
} from '../carousel/ImmersionCarousel';
import { useProvidersWord } from '../carousel/useOnReturn';
import { CourseContentType } from '../immersion-course';
import { useEnglishCentral } from './useEnglishCentral';

type Props = Partial<ImmersionCarouselProps> & { title: string };

/** Videos of the outside provider, which alone knows whether one was watched to its end. */
export const EcVideosCarousel = (props: Props) => {
  const carousel = useRef<ImmersionCarouselHandle>(null);
  const askProvider = useProvidersWord();
  const { currentActivity, startActivityWithItem, loading } = useEnglishCentral(
    ({ id, dialogId, startTime }) => {
      const now = Date.now();
      const seconds = Math.round((now - (startTime ?? now)) / 1000);
      void askProvider(async () => {
        const isComplete = await videoLessons.isActivityComplete(dialogId);
        void carousel.current?.updateActivityProgress(id, isComplete, seconds);
      }, `Error retrieving English Central progress for dialogId ${dialogId}`);
    },
  );
  return (
    <ImmersionCarousel
      // Pages of two lists don't fit together.
      key={props.excludedTopics?.join()}
      type={CourseContentType.VIDEOS}
      gamificationCompletionType="COMPLETE_PRACTICE_VIDEO"
      goToActivity={startActivityWithItem}
      {...props}
      ref={carousel}
      loadingActivityId={loading ? currentActivity?.id : undefined}
    />
  );
};

import type { PlayerViewerType } from '@talkvane/lesson-player';
import { useUserProgressContext } from '../../session';
import { ImmersionCarousel, type ImmersionCarouselProps } from '../carousel/ImmersionCarousel';
import { useOpenActivity } from '../carousel/useOpenActivity';
import { CourseContentType, ImmersionCarouselSort } from '../immersion-course';

const everyStatus: string[] = [];
// A literal instead of the player's constant, because importing that would load the whole player.
const viewerType: PlayerViewerType = 'ISC';

type Props = Partial<ImmersionCarouselProps> & { industry: string };

/** Lessons for one industry. Completed ones stay in the list. */
export const IndustryContentCarousel = ({ industry, ...props }: Props) => {
  const { userProgress } = useUserProgressContext();
  return (
    <ImmersionCarousel
      title={industry}
      type={CourseContentType.INDUSTRY_CONTENT}
      filteredStatuses={everyStatus}
      sortBy={ImmersionCarouselSort.SEQUENCE}
      extraParams={{ levelNum: userProgress?.levelNumber, includedTags: industry }}
      goToActivity={useOpenActivity('ISCPlayer', { viewerType })}
      {...props}
    />
  );
};

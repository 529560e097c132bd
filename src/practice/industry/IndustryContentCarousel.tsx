import type { PlayerViewerType } from '@talkvane/lesson-player';
import { useUserProgressContext } from '../../session';
import { ImmersionCarousel, type ImmersionCarouselProps } from '../carousel/ImmersionCarousel';
import { useOpenActivity } from '../carousel/useOpenActivity';
import { CourseContentType, ImmersionCarouselSort } from '../immersion-course';

const everyStatus: string[] = [];
// The player's own table of names would bring all of the player along.
const viewerType: PlayerViewerType = 'ISC';

type Props = Partial<ImmersionCarouselProps> & { industry: string };

/** Lessons for one field of work; finished ones stay. */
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

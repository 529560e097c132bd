import { useNavigation } from '@react-navigation/native';
import type { PlayerViewerType } from '@talkvane/lesson-player';
import { ActivitiesRoute, RootRoute } from '../../navigation/routes';
import { useUserProgressContext } from '../../session';
import { ImmersionCarousel, type ImmersionCarouselProps } from '../carousel/ImmersionCarousel';
import type { UpdateActivityProgress } from '../carousel/useActivityPages';
import {
  CourseContentType,
  ImmersionCarouselSort,
  type ImmersionCourse,
} from '../immersion-course';

const everyStatus: string[] = [];
// The player's own table of names would bring all of the player along.
const viewerType: PlayerViewerType = 'ISC';

type Props = Partial<ImmersionCarouselProps> & { industry: string };

/** Lessons for one field of work; finished ones stay. */
export const IndustryContentCarousel = ({ industry, ...props }: Props) => {
  const navigation = useNavigation();
  const { userProgress } = useUserProgressContext();
  const goToActivity = (item: ImmersionCourse, updateActivityProgress: UpdateActivityProgress) =>
    navigation.navigate(RootRoute.ACTIVITIES, {
      screen: ActivitiesRoute.ISC_PLAYER,
      params: {
        item,
        reportActivityProgress: (completed?: boolean, seconds?: number) =>
          updateActivityProgress(item.id, completed, seconds),
        viewerType,
      },
    });
  return (
    <ImmersionCarousel
      // Pages of two levels don't fit together.
      key={userProgress?.levelNumber}
      title={industry}
      type={CourseContentType.INDUSTRY_CONTENT}
      filteredStatuses={everyStatus}
      sortBy={ImmersionCarouselSort.SEQUENCE}
      extraParams={{ levelNum: userProgress?.levelNumber, includedTags: industry }}
      goToActivity={goToActivity}
      {...props}
    />
  );
};

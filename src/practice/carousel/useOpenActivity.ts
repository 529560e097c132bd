import { useNavigation } from '@react-navigation/native';
import type { ActivitiesRoute } from '../../lessons/routes';
import { RootRoute } from '../../navigation/routes';
import type { ImmersionCourse } from '../immersion-course';
import type { UpdateActivityProgress } from './useActivityPages';

type Screen = (typeof ActivitiesRoute)['DAILY_NEWS' | 'IDIOMS' | 'ISC_PLAYER'];

/**
 * Returns a function that opens an activity. The activity's screen measures the time, and reports the
 * completion.
 */
export const useOpenActivity = (screen: Screen, more?: { viewerType: string }) => {
  const navigation = useNavigation();
  return (item: ImmersionCourse, updateActivityProgress: UpdateActivityProgress) => {
    const reportActivityProgress = (completed?: boolean, seconds?: number) =>
      updateActivityProgress(item.id, completed, seconds);
    const params = { item, reportActivityProgress, ...more };
    navigation.navigate(RootRoute.ACTIVITIES, { screen, params });
  };
};

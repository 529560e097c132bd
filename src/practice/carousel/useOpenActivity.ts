import { useNavigation } from '@react-navigation/native';
import { ActivitiesRoute, RootRoute } from '../../navigation/routes';
import type { ImmersionCourse } from '../immersion-course';
import type { UpdateActivityProgress } from './useActivityPages';

/** Opens an activity whose screen itself knows whether it was finished, and in how many seconds. */
export const useOpenActivity = (screen: 'DailyNews' | 'Idioms') => {
  const navigation = useNavigation();
  return (item: ImmersionCourse, updateActivityProgress: UpdateActivityProgress) => {
    const params = {
      item,
      reportActivityProgress: (completed?: boolean, seconds?: number) =>
        updateActivityProgress(item.id, completed, seconds),
    };
    navigation.navigate(
      RootRoute.ACTIVITIES,
      screen === 'DailyNews'
        ? { screen: ActivitiesRoute.DAILY_NEWS, params }
        : { screen: ActivitiesRoute.IDIOMS, params },
    );
  };
};

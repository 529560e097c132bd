import { useQuery } from '@tanstack/react-query';
import { useConfigContext } from '../../config';
import { useLoginContext } from '../../session';
import { LiveClassDao } from '../data/LiveClassDao';

/** The group classes of the week, from the moment that someone wants to see them. */
export const useLiveClassSchedule = () => {
  const { config } = useConfigContext();
  const { user } = useLoginContext();
  const { data, isLoading, refetch } = useQuery({
    queryKey: ['course', 'liveclasses', 'week'],
    queryFn: () => LiveClassDao.fetchSchedule(config, user!.id),
    enabled: false,
  });
  return { data, isLoading, fetchLiveClassesSchedule: refetch };
};

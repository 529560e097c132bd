import { useQuery } from '@tanstack/react-query';
import { useConfigContext } from '../../config';
import { useLoginContext } from '../../session';
import { LiveClassDao } from '../data/LiveClassDao';

const HOUR_MS = 3_600_000;

/** This week's group classes. Stale after an hour, because the schedule may stay open for days. */
export const useLiveClassSchedule = () => {
  const { config } = useConfigContext();
  const { user } = useLoginContext();
  return useQuery({
    queryKey: ['course', 'liveclasses', 'week'],
    queryFn: () => LiveClassDao.fetchSchedule(config, user!.id),
    staleTime: HOUR_MS,
    gcTime: HOUR_MS,
  });
};

import { QueryKeys, useEnvironmentContext } from '@talkvane/hooks';
import { useQuery } from '@tanstack/react-query';
import { MyCoachService } from './MyCoachService';

export const useMyCoachData = (contactId?: string) => {
  const { environment } = useEnvironmentContext();
  const { data, isLoading, refetch } = useQuery({
    queryKey: [QueryKeys.MyCoach, contactId],
    queryFn: () => MyCoachService.getCoachTeamData(environment, contactId),
  });
  return { coachTeamData: data, coachTeamDataLoading: isLoading, refetch };
};

import { useQuery } from '@tanstack/react-query';
import { LevelsMetadataService } from '@talkvane/services';
import { useEnvironmentContext } from './environment';

export const useGetLevelsMetadata = () => {
  const { environment } = useEnvironmentContext();
  const { data, isLoading, error } = useQuery({
    queryKey: ['levels-metadata'],
    queryFn: () => LevelsMetadataService.getLevelsMetadata(environment),
  });
  return { data, isLoading, error };
};

import { useQuery } from '@tanstack/react-query';
import { LevelsMetadataService } from '@talkvane/services';
import { useEnvironmentContext } from './environment';

export const useGetLevelsMetadata = () => {
  const { environment } = useEnvironmentContext();
  return useQuery({
    queryKey: ['levels-metadata'],
    queryFn: () => LevelsMetadataService.getLevelsMetadata(environment),
  });
};

import { useQuery } from '@tanstack/react-query';
import { useEnvironmentContext, type Environment } from './environment';

/** Fetches a record by its id, as soon as the id is known. */
export const useQueryById = <Id, Data>(
  key: string,
  id: Id | null | undefined,
  getRecord: (environment: Environment, id: Id) => Promise<Data>,
) => {
  const { environment } = useEnvironmentContext();
  return useQuery({
    queryKey: [key, id],
    queryFn: () => getRecord(environment, id!),
    enabled: !!id,
  });
};

import { useQuery } from '@tanstack/react-query';
import { useEnvironmentContext, type Environment } from './environment';

/** What the school keeps under an id; asked for as soon as there is one. */
export const useRecordOf = <Id, Data>(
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

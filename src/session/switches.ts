import { START_PATIENCE_MS, type Environment } from '@talkvane/platform';
import { KravelConfigService } from '@talkvane/services';
import { queryOptions } from '@tanstack/react-query';

const FIRST_PAUSE = 2000;
const LONGEST_PAUSE = 60_000;

const getKravelConfig = (environment: Environment) => {
  let timer: ReturnType<typeof setTimeout>;
  const lateness = new Promise<never>((_, refuse) => {
    timer = setTimeout(refuse, START_PATIENCE_MS, new Error('The switches are late'));
  });
  return Promise.race([KravelConfigService.getKravelConfig(environment), lateness]).finally(() =>
    clearTimeout(timer),
  );
};

/** The school's switches, asked for until they come; the root may ask ahead. */
export const switchesQuery = (environment: Environment) =>
  queryOptions({
    queryKey: ['switches', environment],
    queryFn: () => getKravelConfig(environment),
    staleTime: Infinity,
    retry: true,
    retryDelay: (failures) => Math.min(FIRST_PAUSE * 2 ** failures, LONGEST_PAUSE),
  });

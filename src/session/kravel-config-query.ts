import { backoffDelay, fetchJson, type Environment } from '@talkvane/platform';
import { asRecord, KravelConfigService, type KravelConfig } from '@talkvane/services';
import { queryOptions } from '@tanstack/react-query';
import { hostsConfig } from '../config/hosts';

/**
 * Requests the flags without axios, because this request needs no access token. The log-in page then opens
 * without evaluating axios.
 */
const fetchAsVisitor = async (environment: Environment) => {
  const url = `${hostsConfig[environment].kravelServiceUrl}/configurations`;
  return asRecord(await fetchJson<KravelConfig>(url));
};

/** The school's feature flags, retried until they have loaded. Prefetched at start-up. */
export const kravelConfigQuery = (environment: Environment, isSignedIn: boolean) =>
  queryOptions({
    queryKey: ['switches', environment],
    queryFn: () =>
      isSignedIn ? KravelConfigService.getKravelConfig(environment) : fetchAsVisitor(environment),
    staleTime: Infinity,
    retry: true,
    retryDelay: (failures) => backoffDelay(failures + 1, 2000, 60_000),
  });

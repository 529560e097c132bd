import { ENVIRONMENT, serviceUrl, type Environment } from '@talkvane/platform';
import { useLessonContext } from './contexts';

const hostsOf = (environment: Environment) => ({
  /** Serves the translations of the player's own texts. */
  thirdpartyService: `${serviceUrl(environment, 'tools')}/v1`,
  /** Receives questions to a teacher, and ratings. */
  kravelServiceUrl: `${serviceUrl(environment, 'webapp')}/lp2-kravel-webapp`,
  /** Receives reports of a problem with a lesson. */
  courseServiceHost: `${serviceUrl(environment, 'courses')}/v1`,
});

/** The services that the player itself calls. */
export const playerHostsConfig = { prod: hostsOf('prod'), stg: hostsOf('stg') };

export const usePlayerHosts = () => {
  const { environment = ENVIRONMENT.PROD } = useLessonContext();
  return playerHostsConfig[environment];
};

import { ENVIRONMENT, serviceUrl, type Environment } from '@talkvane/platform';
import { useLessonContext } from './contexts';

const hostsOf = (environment: Environment) => ({
  /** Serves the translations of the player's own texts. */
  thirdpartyService: `${serviceUrl(environment, 'tools')}/v1`,
  /** The server for students' questions to a teacher, and for their ratings of lessons. */
  kravelServiceUrl: `${serviceUrl(environment, 'webapp')}/lp2-kravel-webapp`,
  /** Receives reports of a problem with a lesson. */
  courseServiceHost: `${serviceUrl(environment, 'courses')}/v1`,
});

/** The URLs of the services that the player calls, by environment. */
export const playerHostsConfig = { prod: hostsOf('prod'), stg: hostsOf('stg') };

export const usePlayerHosts = () => {
  const { environment = ENVIRONMENT.PROD } = useLessonContext();
  return playerHostsConfig[environment];
};

import { errorReports, reportError, secureStorage, storage } from '@talkvane/platform';
import { deviceCountryQuery } from '../config/device-country';
import { environmentAtom } from '../config/environment';
import { prefetchRemoteConfig, VISITOR_TIMEOUT_MS } from '../config/remote-config';
import { hostsConfig } from '../config/hosts';
import {
  deviceLanguage,
  initTranslationWithXHREndpoint,
  PREFERRED_LANG,
} from '../config/localization';
import { lessonsQuery } from '../lessons/lessons-query';
import { addStartInterceptor } from '../session/authorization';
import { BETA_FEATURES, betaFlagQuery, type BetaFeature } from '../session/beta-flag-query';
import { parseSignInAtStartup, SIGN_IN_KEY, SIGNED_OUT } from '../session/login-state';
import { profileQuery } from '../session/profile-query';
import { kravelConfigQuery } from '../session/kravel-config-query';
import { userProgressQuery } from '../session/user-progress-query';
import { initErrorReporting } from './error-reporting';
import { queryClient } from './queryClient';

const noop = () => {};

initErrorReporting();

/**
 * The requests that the app waits for at start-up. Browsers load this module first, with as little code as
 * possible, so that the requests run while the rest of the code loads.
 */
export const startupQueries: Promise<unknown>[] = [queryClient.prefetchQuery(deviceCountryQuery)];
const environment = environmentAtom.init;
const language = storage.peek(PREFERRED_LANG);
if (language !== undefined) {
  errorReports.setTag('environment', environment);
  const url = hostsConfig[environment].thirdpartyService;
  startupQueries.push(
    initTranslationWithXHREndpoint(url, language || deviceLanguage).catch(reportError),
  );
}
const stored = secureStorage.peek(SIGN_IN_KEY);
const storedSignIn = parseSignInAtStartup(stored ?? null);
// With an expired token, requests no student data here, because `LoginProvider` has to refresh the token first.
const signIn = storedSignIn.isOutdated ? SIGNED_OUT : storedSignIn;
const config = hostsConfig[environment];

if (signIn.token) addStartInterceptor(signIn, config);

/** The storage key for the last value of the mini-lesson flag. */
const LAST_WITH_MINI_LESSONS = 'LAST_WITH_MINI_LESSONS';

/**
 * Requests the beta flags and the lessons at the same time. The lessons depend on the mini-lesson flag, so
 * the first request uses the flag's stored value. If the flag has changed, a second request follows.
 */
const prefetchFlagsAndLessons = async (contactId: string) => {
  const { courseServiceHost, kravelServiceUrl } = config;
  const flag = (feature: BetaFeature) => betaFlagQuery(kravelServiceUrl, contactId, feature);
  const prefetchLessons = (isMiniLessonUser: boolean) =>
    queryClient.prefetchQuery({
      ...lessonsQuery({ courseServiceHost, contactId, isMiniLessonUser }),
      // Keeps the response in the cache until the home uses it.
      gcTime: 10_000,
    });

  const flags = Promise.all(
    BETA_FEATURES.map((feature) => queryClient.prefetchQuery(flag(feature))),
  );
  const storedFlag = storage.peek(LAST_WITH_MINI_LESSONS);
  const firstPrefetch = storedFlag ? prefetchLessons(storedFlag === 'true') : undefined;
  await flags;
  const miniLesson = queryClient.getQueryData(flag('MINI_LESSON').queryKey);
  if (!miniLesson || `${miniLesson.enabled}` === storedFlag) return firstPrefetch;
  storage.setItem(LAST_WITH_MINI_LESSONS, `${miniLesson.enabled}`).catch(noop);
  await prefetchLessons(miniLesson.enabled);
};

if (stored !== undefined) {
  startupQueries.push(
    prefetchRemoteConfig(),
    queryClient.prefetchQuery(kravelConfigQuery(environment, !!signIn.user)),
  );
}
export const { user } = signIn;
if (user) {
  startupQueries.push(
    queryClient.prefetchQuery(profileQuery(environment, user.id)),
    queryClient.prefetchQuery(userProgressQuery(config.progressServiceUrl, user)),
    prefetchFlagsAndLessons(user.contactId),
  );
}

const STUDENT_TIMEOUT_MS = 200;

/**
 * Waits for the responses, but only for a short time. If they arrive in time, no loading screen is needed.
 * Visitors wait longer, because the responses decide which page they see first.
 */
export const waitForStartupQueries = () => {
  const timeout = storedSignIn.user ? STUDENT_TIMEOUT_MS : VISITOR_TIMEOUT_MS;
  return Promise.race([
    Promise.all(startupQueries),
    new Promise((done) => setTimeout(done, timeout)),
  ]);
};

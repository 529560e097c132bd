import { errorReports, reportError, secureStorage, storage } from '@talkvane/platform';
import { deviceCountryQuery } from '../config/device-country';
import { environmentAtom } from '../config/environment';
import { activateAhead, VISITOR_PATIENCE_MS } from '../config/remote-config';
import { hostsConfig } from '../config/hosts';
import {
  deviceLanguage,
  initTranslationWithXHREndpoint,
  PREFERRED_LANG,
} from '../config/localization';
import { lessonsQuery } from '../lessons/lessons-query';
import { addTokenUntilSession } from '../session/authorization';
import { BETA_FEATURES, betaFlagQuery, type BetaFeature } from '../session/beta-flag-query';
import { NOBODY, SIGN_IN_KEY, signInAtStart } from '../session/login-state';
import { profileQuery } from '../session/profile-query';
import { switchesQuery } from '../session/switches';
import { userProgressQuery } from '../session/user-progress-query';
import { initErrorReporting } from './error-reporting';
import { queryClient } from './queryClient';

const noop = () => {};

initErrorReporting();

/**
 * Every start waits for these. They are on their way while most of the code still comes: browsers first
 * get this module, with no more than what it needs.
 */
export const answers: Promise<unknown>[] = [queryClient.prefetchQuery(deviceCountryQuery)];
const environment = environmentAtom.init;
const language = storage.peek(PREFERRED_LANG);
if (language !== undefined) {
  errorReports.setTag('environment', environment);
  const address = hostsConfig[environment].thirdpartyService;
  answers.push(
    initTranslationWithXHREndpoint(address, language || deviceLanguage).catch(reportError),
  );
}
const stored = secureStorage.peek(SIGN_IN_KEY);
const found = signInAtStart(stored ?? null);
// A token that has run out is renewed by the session, before anything goes with it.
const signIn = found.isOutdated ? NOBODY : found;
const config = hostsConfig[environment];

if (signIn.token) addTokenUntilSession(signIn, config);

/** In which of two forms the last start asked for lessons. */
const LAST_WITH_MINI_LESSONS = 'LAST_WITH_MINI_LESSONS';

/** Which lessons to ask for hangs on one of the flags; it is seldom another than at the last start. */
const askForFlagsAndLessons = async (contactId: string) => {
  const { courseServiceHost, kravelServiceUrl } = config;
  const flag = (feature: BetaFeature) => betaFlagQuery(kravelServiceUrl, contactId, feature);
  const askForLessons = (isMiniLessonUser: boolean) =>
    queryClient.prefetchQuery({
      ...lessonsQuery({ courseServiceHost, contactId, isMiniLessonUser }),
      // Nobody reads these answers yet, so they need a reason to stay.
      gcTime: 10_000,
    });

  const flags = Promise.all(
    BETA_FEATURES.map((feature) => queryClient.prefetchQuery(flag(feature))),
  );
  const last = storage.peek(LAST_WITH_MINI_LESSONS);
  const early = last ? askForLessons(last === 'true') : undefined;
  await flags;
  const miniLesson = queryClient.getQueryData(flag('MINI_LESSON').queryKey);
  if (!miniLesson || `${miniLesson.enabled}` === last) return early;
  storage.setItem(LAST_WITH_MINI_LESSONS, `${miniLesson.enabled}`).catch(noop);
  await askForLessons(miniLesson.enabled);
};

if (stored !== undefined) {
  answers.push(
    activateAhead(),
    queryClient.prefetchQuery(switchesQuery(environment, !!signIn.user)),
  );
}
export const { user } = signIn;
if (user) {
  answers.push(
    queryClient.prefetchQuery(profileQuery(environment, user.id)),
    queryClient.prefetchQuery(userProgressQuery(config.progressServiceUrl, user)),
    askForFlagsAndLessons(user.contactId),
  );
}

const SHORT_WAIT_MS = 200;

/**
 * Ends with the answers, or soon: until then it is not worth drawing that we wait for them. What a
 * visitor sees first hangs on them.
 */
export const soonAnswered = () => {
  const patience = found.user ? SHORT_WAIT_MS : VISITOR_PATIENCE_MS;
  return Promise.race([Promise.all(answers), new Promise((done) => setTimeout(done, patience))]);
};

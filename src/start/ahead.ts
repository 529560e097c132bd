import { errorReports, reportError, secureStorage, storage } from '@talkvane/platform';
import { deviceCountryQuery } from '../config/device-country';
import { environmentAtom } from '../config/environment';
import { activateAhead } from '../config/remote-config';
import { hostsConfig } from '../config/hosts';
import {
  deviceLanguage,
  initTranslationWithXHREndpoint,
  PREFERRED_LANG,
} from '../config/localization';
import { loadHome } from '../navigation/ahead/load-home';
import { loadSignedInApp } from '../navigation/ahead/load-signed-in-app';
import axios from 'axios';
import { addAuthorizationTokenWhenNeeded } from '../session/authorization';
import { BETA_FEATURES, betaFlagQuery } from '../session/beta-flag-query';
import { parseSignIn, SIGN_IN_KEY } from '../session/login-state';
import { switchesQuery } from '../session/switches';
import { queryClient } from './queryClient';

// Every start waits for these. They are on their way while the rest of the code is still read.
const answers = [queryClient.prefetchQuery(deviceCountryQuery)];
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
// A signed-in student is named in the request, so it has to wait.
if (stored === null) answers.push(queryClient.prefetchQuery(switchesQuery(environment)));
const signIn = parseSignIn(stored ?? null);
if (signIn.user) {
  activateAhead();
  // Screens ask again for code that can't be had now.
  [loadSignedInApp, loadHome].forEach((load) => load().catch(() => {}));
  // Which lessons to ask for hangs on the flags. The student's token goes with these requests only:
  // the session adds it to all that follow.
  const config = hostsConfig[environment];
  const { request } = axios.interceptors;
  const addToken = request.use((asked) => addAuthorizationTokenWhenNeeded(signIn, config, asked));
  for (const feature of BETA_FEATURES)
    queryClient.prefetchQuery(
      betaFlagQuery(config.kravelServiceUrl, signIn.user.contactId, feature),
    );
  request.eject(addToken);
}

const SHORT_WAIT_MS = 100;

/**
 * Ends with the answers, or soon: until then it is not worth drawing that we wait for them. Of a
 * signed-in student the first drawing itself asks for more, so it doesn't wait.
 */
export const soonAnswered = async () =>
  signIn.user ||
  Promise.race([Promise.all(answers), new Promise((done) => setTimeout(done, SHORT_WAIT_MS))]);

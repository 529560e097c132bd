import { errorReports, reportError, secureStorage, storage } from '@talkvane/platform';
import { deviceCountryQuery } from '../config/device-country';
import { environmentAtom } from '../config/environment';
import { hostsConfig } from '../config/hosts';
import {
  deviceLanguage,
  initTranslationWithXHREndpoint,
  PREFERRED_LANG,
} from '../config/localization';
import { SIGN_IN_KEY } from '../session/login-state';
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
// A signed-in student is named in the request, so it has to wait.
if (secureStorage.peek(SIGN_IN_KEY) === null) {
  answers.push(queryClient.prefetchQuery(switchesQuery(environment)));
}

const SHORT_WAIT_MS = 100;

/** Ends with the answers, or soon: until then it is not worth drawing that we wait for them. */
export const soonAnswered = () =>
  Promise.race([Promise.all(answers), new Promise((done) => setTimeout(done, SHORT_WAIT_MS))]);

import { errorReports, reportError, storage } from '@talkvane/platform';
import { deviceCountryQuery } from '../config/device-country';
import { environmentAtom } from '../config/environment';
import { hostsConfig } from '../config/hosts';
import { deviceLanguage, initTranslationWithXHREndpoint } from '../config/localization';
import { queryClient } from './queryClient';

// Every start waits for these. They are on their way while the rest of the code is still read.
queryClient.prefetchQuery(deviceCountryQuery);
const language = storage.peek('PREFERRED_LANG');
if (language !== undefined) {
  const environment = environmentAtom.init;
  errorReports.setTag('environment', environment);
  initTranslationWithXHREndpoint(
    hostsConfig[environment].thirdpartyService,
    language || deviceLanguage,
  ).catch(reportError);
}

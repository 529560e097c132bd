import { errorReports, installedApp } from '@talkvane/platform';
import { version } from '../config/version';

/** Follows the route changes of the navigation container once that has registered. */
export const routingInstrumentation = {
  registerNavigationContainer: errorReports.registerNavigationContainer,
};

export const initErrorReporting = () =>
  errorReports.start({
    release: `com.talkvane.learningplatform@${version}+${installedApp.build}`,
    ignoredMessage: 'Player does not exist',
    traceSampleRate: 0.3,
  });

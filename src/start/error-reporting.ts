import { errorReports, installedApp } from '@talkvane/platform';
import { version } from '../config/version';

/** Adds the visited screens to error reports, once the navigation container is registered. */
export const routingInstrumentation = {
  registerNavigationContainer: errorReports.registerNavigationContainer,
};

export const initErrorReporting = () =>
  errorReports.start({
    release: `com.talkvane.learningplatform@${version}+${installedApp.build}`,
    ignoredMessage: 'Player does not exist',
    traceSampleRate: 0.3,
  });

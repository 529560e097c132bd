import { countAsLoading } from '@talkvane/components';
import { errorReports, initAppAttestation, lockPhoneToPortrait } from '@talkvane/platform';
import { useEffect } from 'react';
import { LogBox } from 'react-native';
import AppScreen from '../navigation/app/AppScreen';
import { SignedInApp } from '../navigation/SignedInApp';
import { startupQueries, user } from './startup-queries';
import { AppFrame } from './AppFrame';
import { queryClient } from './queryClient';

LogBox.ignoreLogs(['Setting a timer']);

// Counts the blue splash screen as a loading state. Skeletons that follow a loading state appear without
// their usual delay.
const endLoading = countAsLoading();

initAppAttestation();

// Loads the signed-in app's code while the requests are running.
if (user) startupQueries.push(SignedInApp.preload());

// Uses `AppScreen` here, so that its code is evaluated while the first requests are running. Metro evaluates
// each module at its first use.
const screen = <AppScreen />;

export const App = () => {
  useEffect(endLoading, []);
  useEffect(() => {
    // If the phone can't be locked to portrait, the app also works in landscape.
    lockPhoneToPortrait().catch(() => {});
  }, []);

  return (
    <errorReports.TouchBoundary>
      <AppFrame queryClient={queryClient}>{screen}</AppFrame>
    </errorReports.TouchBoundary>
  );
};

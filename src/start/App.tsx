import { countAsLoading } from '@talkvane/components';
import { errorReports, initAppAttestation, lockPhoneToPortrait } from '@talkvane/platform';
import { useEffect } from 'react';
import { LogBox } from 'react-native';
import AppScreen from '../navigation/app/AppScreen';
import { SignedInApp } from '../navigation/SignedInApp';
import { answers, user } from './ahead';
import { AppFrame } from './AppFrame';
import { queryClient } from './queryClient';

LogBox.ignoreLogs(['Setting a timer']);

// The page's blue, or the phone's. A skeleton that is drawn first need not wait any more.
const endStart = countAsLoading();

initAppAttestation();

// A student's code comes with the answers.
if (user) answers.push(SignedInApp.fetchAhead());

// Its code is read here, while the answers that the first page waits for are on their way.
const screen = <AppScreen />;

export const App = () => {
  useEffect(endStart, []);
  useEffect(() => {
    // A device that doesn't say what it is turns freely.
    lockPhoneToPortrait().catch(() => {});
  }, []);

  return (
    <errorReports.TouchBoundary>
      <AppFrame queries={queryClient}>{screen}</AppFrame>
    </errorReports.TouchBoundary>
  );
};

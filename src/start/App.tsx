import './httpClient';
import './ahead';
import { countAsLoading } from '@talkvane/components';
import { errorReports, initAppAttestation, lockPhoneToPortrait } from '@talkvane/platform';
import { useEffect } from 'react';
import { LogBox } from 'react-native';
import AppScreen from '../navigation/app/AppScreen';
import { AppFrame } from './AppFrame';
import { initErrorReporting } from './errorReporting';
import { queryClient } from './queryClient';

LogBox.ignoreLogs(['Setting a timer']);

// The page's blue, or the phone's. A skeleton that is drawn first need not wait any more.
const endStart = countAsLoading();

initErrorReporting();
initAppAttestation();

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

import './ahead';
import { errorReports, initAppAttestation, lockPhoneToPortrait } from '@talkvane/platform';
import axios from 'axios';
import { useEffect } from 'react';
import { LogBox } from 'react-native';
import AppScreen from '../navigation/AppScreen';
import { AppFrame } from './AppFrame';
import { initErrorReporting } from './errorReporting';
import { queryClient } from './queryClient';

LogBox.ignoreLogs(['Setting a timer']);

// No screen waits for good for an answer that got lost. An upload sets a longer time of its own.
axios.defaults.timeout = 20_000;

initErrorReporting();
initAppAttestation();

export const App = () => {
  useEffect(() => {
    // A device that doesn't say what it is turns freely.
    lockPhoneToPortrait().catch(() => {});
  }, []);

  return (
    <errorReports.TouchBoundary>
      <AppFrame queries={queryClient}>
        <AppScreen />
      </AppFrame>
    </errorReports.TouchBoundary>
  );
};

import type { NavigationState } from '@react-navigation/native';
import { analytics, errorReports, reportError } from '@talkvane/platform';
import { useRef } from 'react';
import { routingInstrumentation } from '../start/errorReporting';
import { focusedRouteName } from './linking';
import { navigationRef as ref } from './navigationRef';

/** The container's handlers that tell analytics and error reports where the student is. */
export const useScreenTracking = () => {
  const last = useRef<string>(undefined);

  return {
    ref,
    onReady: () => {
      routingInstrumentation.registerNavigationContainer(ref);
      last.current = ref.getCurrentRoute()?.name;
    },
    onStateChange: async (state: NavigationState | undefined) => {
      const name = focusedRouteName(state);
      if (!name || name === last.current) return;
      last.current = name;
      await analytics.logScreenView(name).catch(reportError);
      errorReports.addScreen(name);
    },
  };
};

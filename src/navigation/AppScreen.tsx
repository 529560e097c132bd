import { ToastProvider } from '@talkvane/components';
import {
  reportError,
  requestTrackingPermission,
  setAudioMode,
  startMeetings,
} from '@talkvane/platform';
import { ThemeProvider } from '@talkvane/themes';
import { useEffect } from 'react';
import { useConfigContext } from '../config';
import { AppProviders } from './AppProviders';
import { AuthStackScreen } from './AuthStackScreen';
import { LoadingScreen } from './LoadingScreen';
import { PopupNotification } from './PopupNotification';
import { theme } from './theme';

const toastTypes = { badge: PopupNotification };

/** The app below its settings: readies the device once, then shows the student the way in. */
export default function AppScreen() {
  const { preferredLang } = useConfigContext();

  useEffect(() => {
    requestTrackingPermission().catch(reportError);
    startMeetings().catch(reportError);
    setAudioMode().catch(reportError);
  }, []);

  if (!preferredLang) return <LoadingScreen />;
  return (
    <ThemeProvider theme={theme}>
      <AppProviders>
        <ToastProvider customTypes={toastTypes}>
          <AuthStackScreen />
        </ToastProvider>
      </AppProviders>
    </ThemeProvider>
  );
}

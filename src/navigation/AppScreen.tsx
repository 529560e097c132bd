import { ToastProvider } from '@talkvane/components';
import {
  log,
  reportError,
  requestTrackingPermission,
  setAudioMode,
  startMeetings,
} from '@talkvane/platform';
import { ThemeProvider } from '@talkvane/themes';
import { useEffect, useState } from 'react';
import { Portal } from 'react-native-paper';
import { useBranchioLinkSubscribe, useSearchAdsTracking } from '../attribution';
import { useConfigContext } from '../config';
import { AppProviders } from './AppProviders';
import { AuthStackScreen } from './AuthStackScreen';
import { LoadingScreen } from './LoadingScreen';
import { PopupNotification, type PopupNotificationProps } from './PopupNotification';
import { theme } from './theme';

const toasts = {
  badge: ({ props }: { props: PopupNotificationProps }) => <PopupNotification {...props} />,
};

/** Readies the device once, beside the screens, which its changes don't concern. */
const DeviceServices = () => {
  const [mayFollowLinks, setMayFollowLinks] = useState(false);
  useBranchioLinkSubscribe(mayFollowLinks);
  useSearchAdsTracking();

  useEffect(() => {
    requestTrackingPermission()
      .catch(reportError)
      .finally(() => setMayFollowLinks(true));
    startMeetings().then(() => log.debug('ZoomUs Initialized'), reportError);
    setAudioMode().catch(reportError);
  }, []);
  return null;
};

// One element for good: what changes above it draws nothing below anew.
const shell = (
  <ThemeProvider theme={theme}>
    <AppProviders>
      <ToastProvider config={toasts}>
        {/* What opens above the screens still reads the student's data. */}
        <Portal.Host>
          <AuthStackScreen />
        </Portal.Host>
      </ToastProvider>
    </AppProviders>
  </ThemeProvider>
);

/** The app below its settings: shows the student the way in. */
export default function AppScreen() {
  const { preferredLang } = useConfigContext();
  return (
    <>
      <DeviceServices />
      {preferredLang ? shell : <LoadingScreen />}
    </>
  );
}

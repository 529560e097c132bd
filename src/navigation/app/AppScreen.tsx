import { ToastProvider } from '@talkvane/components';
import { isWebPlatform, ThemeProvider } from '@talkvane/themes';
import { lazyPart } from '@talkvane/utils';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useConfigContext } from '../../config';
import { LoadingScreen, type PopupNotificationProps, theme } from '../../ui';
import { AppProviders } from './AppProviders';
import { AuthStackScreen } from '../AuthStackScreen';

const PopupNotification = lazyPart(() =>
  import('../../ui/dialogs/PopupNotification').then((module) => module.PopupNotification),
);

const toasts = {
  badge: ({ props }: { props: PopupNotificationProps }) => <PopupNotification {...props} />,
};

// A browser has little to ready, and the first screen comes before it.
const DeviceServices = lazyPart(async () => {
  if (isWebPlatform) await new Promise((done) => setTimeout(done, 1000));
  return (await import('./DeviceServices')).DeviceServices;
});

const styles = StyleSheet.create({ main: { flex: 1 } });

// One element for good: what changes above it draws nothing below anew.
const shell = (
  <ThemeProvider theme={theme}>
    <View role="main" style={styles.main}>
      <AppProviders>
        <ToastProvider config={toasts}>
          <AuthStackScreen />
        </ToastProvider>
      </AppProviders>
    </View>
  </ThemeProvider>
);

/** The app below its settings: shows the student the way in. */
export default function AppScreen() {
  const { preferredLang } = useConfigContext();
  return (
    <>
      {/* Screens are white up to the display's edge; those that aren't have one of their own. */}
      <StatusBar barStyle="dark-content" />
      <DeviceServices />
      {preferredLang ? shell : <LoadingScreen />}
    </>
  );
}

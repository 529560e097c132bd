import { ToastProvider } from '@talkvane/components';
import { isWebPlatform, ThemeProvider } from '@talkvane/themes';
import { lazyWithPreload } from '@talkvane/utils';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useConfigContext } from '../../config';
import { LoadingScreen, type PopupNotificationProps, theme } from '../../ui';
import { AppProviders } from './AppProviders';
import { AuthStackScreen } from '../AuthStackScreen';

const PopupNotification = lazyWithPreload(() =>
  import('../../ui/dialogs/PopupNotification').then((module) => module.PopupNotification),
);

const toasts = {
  badge: ({ props }: { props: PopupNotificationProps }) => <PopupNotification {...props} />,
};

// Browsers need few of the device services, so they load them a second later, after the first screen.
const DeviceServices = lazyWithPreload(async () => {
  if (isWebPlatform) await new Promise((done) => setTimeout(done, 1000));
  return (await import('./DeviceServices')).DeviceServices;
});

const styles = StyleSheet.create({ main: { flex: 1 } });

// Created once, so that changed settings don't re-render the whole app.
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

/** Shows the app once the language is known, and a loading screen until then. */
export default function AppScreen() {
  const { preferredLang } = useConfigContext();
  return (
    <>
      {/* The status bar for screens with a white top. Other screens render their own `StatusBar`. */}
      <StatusBar barStyle="dark-content" />
      <DeviceServices />
      {preferredLang ? shell : <LoadingScreen />}
    </>
  );
}

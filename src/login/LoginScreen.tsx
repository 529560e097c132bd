import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { TalkvaneLogoWhite } from '@talkvane/components';
import { LinearGradient, showAlert } from '@talkvane/platform';
import { useDimension } from '@talkvane/themes';
import { lazyWithPreload } from '@talkvane/utils';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  KeyboardAvoidingView,
  Platform,
  ScrollView,
  StatusBar,
  StyleSheet,
  View,
} from 'react-native';
import { Portal } from 'react-native-paper';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsEvent, useAnalytics, withAnalyticsTrackHOC } from '../analytics';
import { DevPanel, RepeatedTapFeedback } from '../config';
import { LoginRoute } from '../navigation/routes';
import { useLoginContext, type SignInError } from '../session';
import { useLFAEnabled } from '../signup/useLFAEnabled';
import { Colors, ThemedContainer } from '../ui';
import { HeaderHelpButton } from './help/HeaderHelpButton';
import type { LoginFailedDialogProps } from './LoginFailedDialog';
import { LoginForm } from './LoginForm';
import { LoginImages } from './LoginImages';
import type { LoginParams } from './routes';
import { FreeTrialButton, LoginSubmenu } from './sign-up-buttons';
import { StagingIndicator } from './StagingIndicator';

/**
 * Shows a native alert after a wrong password, if the dialog's code fails to load or iOS can't show the
 * dialog.
 */
const LoginFailedAlert = ({
  isLoginFailedDialogVisible: isVisible,
  setLoginFailedDialogVisibility: setVisible,
}: LoginFailedDialogProps) => {
  const { t } = useTranslation();
  useEffect(() => {
    if (!isVisible) return;
    showAlert(t('login.wrongPassword'));
    setVisible(false);
  }, [isVisible, setVisible, t]);
  return null;
};

const LoginFailedDialog = lazyWithPreload(
  () => import('./LoginFailedDialog').then((module) => module.LoginFailedDialog),
  { Failed: LoginFailedAlert },
);

const WRONG_PASSWORD = 'FAILED_AUTHENTICATION';

const Login = () => {
  const navigation = useNavigation<NativeStackNavigationProp<LoginParams>>();
  const { error, loginWithUsernamePasswordAndUserAgent } = useLoginContext();
  const { lfaEnabled } = useLFAEnabled();
  const { log } = useAnalytics();
  const { top } = useSafeAreaInsets();
  const [seenError, setSeenError] = useState<SignInError | null>(null);
  // Wide windows show the images and the form side by side.
  const { isDesktop } = useDimension();
  const [isDevPanelVisible, setDevPanelVisible] = useState(false);

  // Ignores log-in errors while the sign-up covers this screen. The sign-up logs in to the new account, and
  // shows its own errors.
  const isCovered = navigation.getParent()?.isFocused() === false;
  if (error && error !== seenError && isCovered) setSeenError(error);
  const newError = error === seenError ? null : error;
  const isRefused = newError?.status === WRONG_PASSWORD;
  // While another modal screen is open, iOS can't show the app's own dialog. So a native alert replaces it.
  const LoginFailed = isIOS && !navigation.isFocused() ? LoginFailedAlert : LoginFailedDialog;

  useEffect(() => {
    log(AnalyticsEvent.LOGIN_SCREEN_VIEW);
    // `log` isn't a dependency, so that a change of the remote config doesn't log the same visit again.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  useEffect(() => {
    if (newError?.status && newError.status !== WRONG_PASSWORD) {
      navigation.navigate(LoginRoute.LOGIN_ERROR, { error: newError });
    }
  }, [newError, navigation]);

  return (
    <KeyboardAvoidingView style={styles.screen} behavior="padding">
      <StatusBar barStyle={Colors.barStyle} />
      <ThemedContainer safeArea>
        {/* Colors the area behind the status bar, whose icons are white. On iPhones, the gradient
            already covers this area. */}
        {(!isIOS || isDesktop) && <View style={{ height: top, backgroundColor: Colors.primary }} />}
        <ScrollView
          contentContainerStyle={[styles.content, isDesktop && styles.beside]}
          keyboardShouldPersistTaps="handled"
        >
          <View style={[styles.top, isDesktop && styles.left]}>
            <LinearGradient
              colors={[Colors.primary, Colors.primaryVtBlueDark]}
              style={[styles.gradient, isDesktop && styles.whole]}
            />
            <View role="heading" aria-level={1} style={styles.logo}>
              <RepeatedTapFeedback numberOfTaps={5} onPress={() => setDevPanelVisible(true)}>
                <TalkvaneLogoWhite width={160} height={60} />
              </RepeatedTapFeedback>
            </View>
            <StagingIndicator />
            <LoginImages />
          </View>
          <View style={[styles.bottom, isDesktop && styles.right]}>
            <LoginForm login={loginWithUsernamePasswordAndUserAgent} />
            {lfaEnabled && <FreeTrialButton />}
            <LoginSubmenu />
            <HeaderHelpButton />
          </View>
        </ScrollView>
      </ThemedContainer>
      {(isRefused || seenError) && (
        <LoginFailed
          isLoginFailedDialogVisible={isRefused}
          setLoginFailedDialogVisibility={(visible) => setSeenError(visible ? null : error)}
        />
      )}
      {isDevPanelVisible && (
        <Portal>
          <DevPanel visible onDismiss={() => setDevPanelVisible(false)} />
        </Portal>
      )}
    </KeyboardAvoidingView>
  );
};

export const LoginScreen = withAnalyticsTrackHOC(Login, AnalyticsEvent.LOGIN_SCREEN);

const isIOS = Platform.OS === 'ios';

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'space-between' },
  top: { flexGrow: 0.6, paddingTop: isIOS ? 60 : 20 },
  gradient: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: isIOS ? '80%' : '75%',
    minHeight: isIOS ? 230 : 200,
  },
  logo: { alignSelf: 'center', marginBottom: 24 },
  bottom: {
    flexGrow: 0.7,
    width: '100%',
    maxWidth: 440,
    alignSelf: 'center',
    paddingHorizontal: 30,
    paddingTop: 20,
  },
  beside: { flexDirection: 'row' },
  left: { flexGrow: 1, flexBasis: 0, justifyContent: 'center', paddingBottom: 20 },
  whole: { height: '100%' },
  right: { flexGrow: 0, width: 500, maxWidth: 500, paddingHorizontal: 60 },
});

import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { VTButton, VTText } from '@talkvane/components';
import { i18n } from '@talkvane/platform';
import { ThemeProvider } from '@talkvane/themes';
import { LoginStackScreen } from '../../src/login/LoginStackScreen';
import { AppProviders } from '../../src/navigation/app/AppProviders';
import { RootRoute, type RootParams } from '../../src/navigation/routes';
import { ReferralBanner, useReferralProgram } from '../../src/referral';
import {
  useIsGamificationBetaTester,
  useIsMiniLessonBetaTester,
  useIsPCRevampBetaTester,
  useKravelConfigContext,
  useLoginContext,
  useUserProgressContext,
} from '../../src/session';
import { AppFrame } from '../../src/start/AppFrame';
import { queryClient } from '../../src/start/queryClient';
import { theme, WebViewScreen } from '../../src/ui';
import { Sample } from '../Sample';

export const group = 'App';
export const title = 'Student data';
export const isFullScreen = true;

const Properties = ({ of }: { of: object }) =>
  Object.entries(of).map(([name, value]) => (
    <VTText key={name}>
      {name}: {`${value}`}
    </VTText>
  ));

const Student = () => {
  const { logout } = useLoginContext();
  const { localizedBonusAmount, isLoadingBonus } = useReferralProgram();
  const { loaded, error, ...flags } = useKravelConfigContext();
  const { userProgress, updateUserProgress } = useUserProgressContext();
  const betaFeatures = {
    ...useIsGamificationBetaTester(),
    ...useIsMiniLessonBetaTester(),
    ...useIsPCRevampBetaTester(),
  };
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <ReferralBanner
        referralBonusAmount={localizedBonusAmount}
        isLoading={isLoadingBonus}
        style={styles.banner}
      />
      <Sample name="Beta features">
        <Properties of={betaFeatures} />
      </Sample>
      <Sample name="Feature flags">
        <Properties of={flags} />
      </Sample>
      <Sample name="Progress">
        <Properties of={userProgress ?? {}} />
        <VTButton onPress={updateUserProgress}>Update</VTButton>
      </Sample>
      <VTButton mode="outlined" onPress={logout} style={styles.end}>
        Sign out
      </VTButton>
    </ScrollView>
  );
};

const Stack = createNativeStackNavigator<RootParams>();

const Screens = () => {
  const { user, hasLoaded } = useLoginContext();
  if (!hasLoaded) return null;
  return (
    <NavigationContainer key={user?.id} documentTitle={{ enabled: false }}>
      {user ? (
        <Stack.Navigator>
          <Stack.Screen name={RootRoute.TAB} component={Student} options={{ title }} />
          <Stack.Screen name={RootRoute.WEB_VIEW} component={WebViewScreen} />
        </Stack.Navigator>
      ) : (
        <LoginStackScreen />
      )}
    </NavigationContainer>
  );
};

export const Page = () => {
  // Resets the language when this page closes, because the other gallery pages are in English.
  useEffect(() => () => void i18n.changeLanguage('en'), []);
  return (
    <AppFrame queryClient={queryClient}>
      <ThemeProvider theme={theme}>
        <AppProviders>
          <Screens />
        </AppProviders>
      </ThemeProvider>
    </AppFrame>
  );
};

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: 1080, alignSelf: 'center', padding: 24 },
  banner: { marginBottom: 36 },
  end: { alignSelf: 'flex-start' },
});

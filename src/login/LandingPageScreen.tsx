import { useNavigation } from '@react-navigation/native';
import { LFALandingPage } from '@talkvane/limited-free-access';
import { StatusBar } from 'react-native';
import { AnalyticsEvent, useAnalytics } from '../analytics';
import { AuthRoute, LFARoute, LoginRoute, type NavigationWithin } from '../navigation/routes';
import { Colors } from '../ui';
import type { LoginParams } from './routes';

/** The first page for visitors if the school offers them free access. */
export const LandingPageScreen = () => {
  const { log } = useAnalytics();
  const navigation = useNavigation<NavigationWithin<LoginParams>>();
  return (
    <>
      <StatusBar barStyle={Colors.barStyle} />
      <LFALandingPage
        onLFAPress={() => {
          log(AnalyticsEvent.LFAV2_LANDING_PAGE_LFA_START);
          navigation.navigate(AuthRoute.LFA, { screen: LFARoute.LFA_NAVIGATION });
        }}
        onStudentLoginPress={() => {
          log(AnalyticsEvent.LFAV2_LANDING_PAGE_STUDENT);
          navigation.navigate(LoginRoute.LOGIN);
        }}
      />
    </>
  );
};

import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { VTButton } from '@talkvane/components';
import { toUpperCase } from '@talkvane/utils';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { AnalyticsEvent, useAnalytics } from '../analytics';
import { RemoteConfigValue, useRemoteConfig } from '../config';
import { AuthRoute, LFARoute, LoginRoute } from '../navigation/routes';
import { useLFAEnabled } from '../signup/useLFAEnabled';
import { BodyText, Colors } from '../ui';
import type { LoginParams } from './routes';

type Props = { title: string; children: string; onPress: () => void };

const RegisterButton = ({ title, children, onPress }: Props) => {
  const { i18n } = useTranslation();
  return (
    <>
      <BodyText size="caption" centered style={styles.caption}>
        {title}
      </BodyText>
      <VTButton
        size="small"
        mode="outlined"
        onPress={onPress}
        style={styles.button}
        contentStyle={styles.content}
        labelStyle={styles.label}
      >
        {toUpperCase(children, i18n.language)}
      </VTButton>
    </>
  );
};

/** Opens the sign-up for a day of free access, for visitors without an account. */
export const FreeTrialButton = () => {
  const { t } = useTranslation();
  const { log } = useAnalytics();
  const navigation = useNavigation();
  return (
    <RegisterButton
      title={t('vtapp.login.notStudentYet')}
      onPress={() => {
        log(AnalyticsEvent.LFA_LOGIN_TRY);
        navigation.navigate(AuthRoute.LFA, { screen: LFARoute.LFA_NAVIGATION });
      }}
    >
      {t('vtapp.login.try24h')}
    </RegisterButton>
  );
};

/** Opens the school's sign-up page. Shown if there is no free access and the remote config allows it. */
export const LoginSubmenu = () => {
  const { t } = useTranslation();
  const { log } = useAnalytics();
  const { getRemoteValue } = useRemoteConfig();
  const { lfaEnabled } = useLFAEnabled();
  const navigation = useNavigation<NavigationProp<LoginParams>>();
  if (lfaEnabled || getRemoteValue(RemoteConfigValue.IS_SIGNUP_BUTTON_ENABLED) !== true)
    return null;
  return (
    <RegisterButton
      title={t('vtapp.login.notStudentYet')}
      onPress={() => {
        log(AnalyticsEvent.SIGN_UP_REDIRECT);
        navigation.navigate(LoginRoute.WEB_VIEW, {
          url: t('mobile.signupUrl'),
          title: t('login.signupLink'),
        });
      }}
    >
      {t('login.signupLink')}
    </RegisterButton>
  );
};

const styles = StyleSheet.create({
  caption: { marginBottom: 6 },
  button: {
    width: '100%',
    maxWidth: 380,
    alignSelf: 'center',
    borderRadius: 30,
    borderWidth: 1,
    borderColor: Colors.primary,
    marginBottom: 12,
  },
  content: { minHeight: 51 },
  label: { fontWeight: 'bold', color: Colors.primary },
});

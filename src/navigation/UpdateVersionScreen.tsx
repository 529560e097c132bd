import { useTranslation } from 'react-i18next';
import { Image, Linking, StyleSheet } from 'react-native';
import { RemoteConfigValue, useRemoteConfig } from '../config';
import { ActionButton, BodyText, MessagePage, useSheet } from '../ui';

/** Holds an app that the school no longer serves; the store has the way on. */
export const UpdateVersionScreen = () => {
  const { t } = useTranslation();
  const { getRemoteValue } = useRemoteConfig();
  const { isSheet } = useSheet();
  const store = getRemoteValue(RemoteConfigValue.APP_DOWNLOAD_URL);
  const button = typeof store === 'string' && store !== '' && (
    <ActionButton title={t('mobile.versionUpdate.cta')} onPress={() => Linking.openURL(store)} />
  );
  return (
    <MessagePage picture={require('../assets/images/messages/version.png')} button={button}>
      <Image
        source={require('../assets/images/logo.png')}
        style={styles.logo}
        accessibilityLabel="Talkvane"
      />
      <BodyText accessibilityRole="header" aria-level={1} centred style={!isSheet && styles.text}>
        {t('mobile.versionUpdate.text')}
      </BodyText>
    </MessagePage>
  );
};

const styles = StyleSheet.create({
  logo: { width: 160, height: 61.2, marginLeft: 20, alignSelf: 'center' },
  text: { padding: 50 },
});

import { showErrorToast } from '@talkvane/components';
import { useTranslation } from 'react-i18next';
import { Linking, StyleSheet, View } from 'react-native';
import { RemoteConfigValue, useRemoteConfig } from '../config';
import { ActionButton, BodyText, HeaderLogo, ThemedContainer } from '../ui';

/** Blocks an app version that the school no longer supports, and links to the store. */
export const UpdateVersionScreen = () => {
  const { t } = useTranslation();
  const { getRemoteValue } = useRemoteConfig();
  const store = getRemoteValue(RemoteConfigValue.APP_DOWNLOAD_URL);
  return (
    <ThemedContainer safeArea>
      <View style={styles.message}>
        <HeaderLogo style={styles.logo} />
        <BodyText accessibilityRole="header" aria-level={1} centered style={styles.text}>
          {t('mobile.versionUpdate.text')}
        </BodyText>
      </View>
      {typeof store === 'string' && store !== '' && (
        <ActionButton
          title={t('mobile.versionUpdate.cta')}
          onPress={() => Linking.openURL(store).catch(showErrorToast)}
        />
      )}
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  message: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 160, height: 61.2 },
  text: { padding: 50, maxWidth: 560 },
});

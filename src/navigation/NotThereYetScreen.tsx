import { useNavigation, useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { secondaryFontFamily } from '@talkvane/themes';
import { useLoginContext } from '../session';
import { Colors, FontAwesomePro, ThemedContainer, ThemedText } from '../ui';
import ActionButton from './ActionButton';
import { AuthRoute, InitialCheckRoute, TabRoute } from './routes';

/** Where a student could otherwise not get out of the account. */
const withSignOut: string[] = [TabRoute.PROFILE_STACK, InitialCheckRoute.PLACEMENT_EXAM_STACK];

/**
 * Says plainly that a part of the app is still being built. A feature that lands takes its routes
 * over by `lazyScreen`; the last one deletes this screen.
 */
export const NotThereYetScreen = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { name } = useRoute();
  const { logout } = useLoginContext();
  const isTab = Object.values<string>(TabRoute).includes(name);
  const hasWayBack = isTab ? name !== TabRoute.HOME_STACK : navigation.canGoBack();
  return (
    <ThemedContainer safeArea edges={['top', 'right', 'bottom', 'left']} style={styles.screen}>
      <View style={styles.disc}>
        <FontAwesomePro name="tools" size={32} color={Colors.primary} />
      </View>
      <ThemedText style={styles.title} accessibilityRole="header">
        {t('vtapp.notThereYet.title')}
      </ThemedText>
      <ThemedText type="onBackgroundAltSecondary" style={styles.text}>
        {t('vtapp.notThereYet.text')}
      </ThemedText>
      {withSignOut.includes(name) && (
        <ActionButton
          title={t('pageLinks.signOut')}
          onPress={logout}
          containerStyle={styles.button}
        />
      )}
      {hasWayBack && name !== AuthRoute.INITIAL_CHECK && (
        <ActionButton
          title={t('vtapp.notThereYet.back')}
          onPress={navigation.goBack}
          containerStyle={styles.button}
        />
      )}
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', padding: 30 },
  disc: {
    width: 88,
    height: 88,
    borderRadius: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.primaryLight,
    marginBottom: 24,
  },
  title: { ...secondaryFontFamily.bold, fontSize: 22, textAlign: 'center', marginBottom: 8 },
  button: { width: '100%', maxWidth: 300, marginBottom: 0 },
  text: { fontSize: 16, lineHeight: 24, textAlign: 'center', maxWidth: 380, marginBottom: 16 },
});

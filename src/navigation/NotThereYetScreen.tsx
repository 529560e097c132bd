import { useNavigation, useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { space } from '@talkvane/themes';
import { useLoginContext } from '../session';
import { BodyText, Colors, FontAwesomePro, Heading, PillButton, ThemedContainer } from '../ui';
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
      <Heading level="title" style={styles.text}>
        {t('vtapp.notThereYet.title')}
      </Heading>
      <BodyText color={Colors.onBackgroundAltSecondary} style={styles.text}>
        {t('vtapp.notThereYet.text')}
      </BodyText>
      {hasWayBack && name !== AuthRoute.INITIAL_CHECK && (
        <PillButton title={t('vtapp.notThereYet.back')} onPress={navigation.goBack} />
      )}
      {withSignOut.includes(name) && (
        <PillButton kind="text" title={t('pageLinks.signOut')} onPress={logout} />
      )}
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', padding: space.xl, gap: space.s },
  disc: {
    width: 88,
    height: 88,
    borderRadius: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.primaryLight,
    marginBottom: space.s,
  },
  text: { textAlign: 'center', maxWidth: 380, marginBottom: space.s },
});

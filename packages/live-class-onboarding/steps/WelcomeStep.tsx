import { BodyText, VTButton, VTImage, VTText } from '@talkvane/components';
import { corner, secondaryFontFamily, space, useDimension, useStyledTheme } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useLCOnboardingContext } from '../flow/context';
import { ForFreeLettering } from './ForFree';

const WelcomeStepTitle = () => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { isDesktop } = useDimension();
  if (!isDesktop) return null;
  return (
    <View style={styles.title}>
      <VTText
        accessibilityRole="header"
        fontFamily={secondaryFontFamily}
        fontType="semiBold"
        fontSize={29}
        color={color.primary}
      >
        {t('vtapp.lconboarding.title.title')}
      </VTText>
      <View style={[styles.rule, { backgroundColor: color.lightPrimary }]} />
    </View>
  );
};

const WelcomeStepLFATitle = () => {
  const { t } = useTranslation();
  const { isDesktop } = useDimension();
  return (
    <View style={[styles.free, isDesktop && styles.freeWide]}>
      <VTText fontType="bold" fontSize={16} textAlign="center" style={styles.subtitle}>
        {t('vtapp.lconboarding.lfaSubtitle')}
      </VTText>
      <ForFreeLettering />
    </View>
  );
};

const useWelcomeText = () => {
  const { t } = useTranslation();
  const { isDesktop } = useDimension();
  const { bilingualEnabled, isLfa } = useLCOnboardingContext();
  if (isLfa) {
    return t(isDesktop ? 'vtapp.lconboarding.textLfa' : 'vtapp.lconboarding.textLfaMobile');
  }
  return t(
    bilingualEnabled ? 'vtapp.lconboarding.textBilingual' : 'vtapp.lconboarding.textNotBilingual',
  );
};

const WelcomeStepButton = () => {
  const { t } = useTranslation();
  const { isDesktop } = useDimension();
  const { isLfa, welcomeStepComplete } = useLCOnboardingContext();
  return (
    <VTButton type="accent" size="huge" onPress={welcomeStepComplete}>
      {t(isLfa && isDesktop ? 'vtapp.lconboarding.ctaLfa' : 'vtapp.lconboarding.cta')}
    </VTButton>
  );
};

/** On wide windows all that is read and pressed stands on one edge, beside the picture. */
export const WelcomeStep = () => {
  const { color } = useStyledTheme();
  const { isDesktop } = useDimension();
  const { isLfa } = useLCOnboardingContext();
  return (
    <View style={[styles.step, isDesktop && styles.lower]}>
      <WelcomeStepTitle />
      <View
        style={[styles.panel, isDesktop && styles.beside, { backgroundColor: color.lightPrimary }]}
      >
        <View style={isDesktop ? styles.wideText : styles.narrowText}>
          {isLfa && <WelcomeStepLFATitle />}
          <BodyText style={!isDesktop && styles.centred}>{useWelcomeText()}</BodyText>
          <WelcomeStepButton />
        </View>
        {/* Holds the picture's place until that has measured itself. */}
        <View style={[styles.picture, isDesktop ? styles.above : styles.below]}>
          <VTImage
            aria-hidden
            source={require('../assets/onboarding.png')}
            resizeMode="contain"
            ratio="398:326"
          />
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  step: { width: '100%', padding: space.m },
  lower: { paddingTop: space.l },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.l,
    paddingTop: space.l,
    marginBottom: space.xl,
  },
  // It ends before the picture, which rises beside it.
  rule: { flex: 1, maxWidth: 320, height: 2 },
  panel: { borderRadius: corner.card, padding: space.l, gap: space.l },
  beside: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: space.xl,
    paddingRight: 60,
  },
  wideText: { flex: 1, maxWidth: 420, alignItems: 'flex-start', gap: space.l },
  narrowText: { width: '100%', alignItems: 'center', gap: space.l, marginTop: space.s },
  centred: { textAlign: 'center' },
  free: { alignItems: 'center', gap: space.m },
  freeWide: { flexDirection: 'row' },
  subtitle: { letterSpacing: 2, textTransform: 'uppercase', flexShrink: 1 },
  picture: { width: 398, maxWidth: '100%', aspectRatio: 398 / 326 },
  above: { marginTop: -100, marginBottom: -space.xl },
  below: { alignSelf: 'center', marginBottom: -50 },
});

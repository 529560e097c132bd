import { useTranslation } from 'react-i18next';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import {
  BackButton,
  FillerImage,
  Icon,
  TalkvaneLogoWhite,
  VTButton,
  VTText,
} from '@talkvane/components';
import { useLocationCountriesService } from '@talkvane/hooks';
import { LFATrackEvents } from '@talkvane/shared-types';
import { secondaryFontFamily, space, useDimension, useStyledTheme } from '@talkvane/themes';
import { useLFAFlowContext } from '../flow/LFAFlowProvider';
import { Circles } from '../frame/Circles';
import { COLUMN_WIDTH, pageHalves } from '../frame/SignUpPage';

const included = [
  'vtapp.lfaExplanation.unlimitedAccess',
  'vtapp.lfaExplanation.privateClass',
] as const;

/** Explains what free access includes. */
export const LFAExplanation = ({ goToNextStep }: { goToNextStep: () => void }) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { analyticsLog, onBackPress } = useLFAFlowContext();
  // Preloads the countries for the next page.
  useLocationCountriesService();
  const { isDesktop } = useDimension();
  const image = <FillerImage source={require('../images/code-on-phone.png')} />;
  const text = { fontFamily: secondaryFontFamily, fontSize: 16, color: color.white } as const;

  return (
    <ScrollView
      style={{ backgroundColor: color.primary }}
      contentContainerStyle={[
        Platform.OS === 'android' ? styles.atLeastFull : styles.full,
        isDesktop && pageHalves.row,
      ]}
    >
      <Circles corner="left" />
      <View style={isDesktop ? pageHalves.left : styles.full}>
        <SafeAreaView style={styles.column}>
          <BackButton
            text={t('vtapp.lfaExplanation.back')}
            color={color.white}
            onPress={onBackPress}
          />
          <View style={[styles.logo, isDesktop && styles.middle]}>
            <TalkvaneLogoWhite />
          </View>
          <VTText role="heading" aria-level={1} {...text} fontType="bold" fontSize={20}>
            {t('vtapp.lfaExplanation.hello')}
          </VTText>
          <VTText {...text}>{t('vtapp.lfaExplanation.moreHappy')}</VTText>
          <VTText {...text} fontType="bold">
            {t('vtapp.lfaExplanation.freeIncludes')}
          </VTText>
          <View style={styles.list}>
            {included.map((key) => (
              <VTText key={key} {...text}>
                <Icon name="check" type="solid" size={16} color={color.yellow} /> {t(key)}
              </VTText>
            ))}
          </View>
          <VTText {...text}>{t('vtapp.lfaExplanation.chanceImproving')}</VTText>
          {!isDesktop && image}
          <View style={[styles.foot, isDesktop && styles.nextToText]}>
            <VTButton
              size="large"
              labelStyle={[secondaryFontFamily.bold, { color: color.primary }]}
              style={[styles.start, { backgroundColor: color.white }]}
              contentStyle={styles.startContent}
              onPress={() => {
                analyticsLog(LFATrackEvents.LFA_SIGNUP_WELCOME_START);
                goToNextStep();
              }}
            >
              {t('vtapp.lfaExplanation.start')}
            </VTButton>
          </View>
        </SafeAreaView>
      </View>
      {isDesktop && <View style={pageHalves.right}>{image}</View>}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  atLeastFull: { minHeight: '100%' },
  full: { flexGrow: 1 },
  column: {
    flexGrow: 1,
    width: '100%',
    maxWidth: COLUMN_WIDTH + 2 * space.l,
    alignSelf: 'center',
    padding: space.l,
    gap: space.m,
  },
  logo: { marginVertical: space.l },
  list: { gap: space.s },
  // Centers the text and the button vertically in wide windows.
  middle: { marginTop: 'auto' },
  nextToText: { marginBottom: 'auto', marginTop: 0 },
  foot: { marginTop: 'auto', paddingTop: space.l },
  start: { width: '100%', maxWidth: 380, alignSelf: 'center' },
  startContent: { minHeight: 51 },
});

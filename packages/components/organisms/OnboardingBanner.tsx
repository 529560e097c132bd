import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useStyledTheme } from '@talkvane/themes';
import { InterText } from '../pieces/InterText';
import { RoundPanel } from '../base/RoundPanel';
import { VTButton } from '../base/VTButton';

type OnboardingBannerProps = { onStartPress: () => void };

/** Invites the student to the platform tour, an introduction to the app. */
export const OnboardingBanner = ({ onStartPress }: OnboardingBannerProps) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  return (
    <RoundPanel style={[styles.panel, { backgroundColor: color.white }]}>
      <InterText style={styles.title}>{t('onboarding.platformTour.banner.title')}</InterText>
      <View style={styles.row}>
        <VTButton type="accent" size="large" onPress={onStartPress}>
          {t('onboarding.platformTour.banner.button')}
        </VTButton>
        <Image
          aria-hidden
          source={require('../images/onboarding-banner-image.png')}
          style={styles.image}
        />
      </View>
    </RoundPanel>
  );
};

export default OnboardingBanner;

const styles = StyleSheet.create({
  panel: { padding: 16 },
  title: { width: '100%', marginBottom: 16 },
  row: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  image: { width: 64, height: 38, borderRadius: 4 },
});

import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { InterText } from '@talkvane/components';
import { useDimension } from '@talkvane/themes';
import { usePlatformTourContext } from '../PlatformTourProvider';
import { PTLiveClassCard } from './PTLiveClassCard';

/** From this window width on, the card has its full width. In narrower windows, it shrinks. */
const FULL_WIDTH_FROM = 1150;

export const PTLiveClassGuideCard = () => {
  const { t } = useTranslation();
  const { onDownloadPdfPress } = usePlatformTourContext();
  const { isMediumSize } = useDimension();
  const { width } = useWindowDimensions();
  const size = isMediumSize ? 114 : 160;
  const cardSize = !isMediumSize && {
    width: width >= FULL_WIDTH_FROM ? 775 : width - 375,
    maxWidth: '100%' as const,
    height: '100%' as const,
  };
  return (
    <View style={cardSize}>
      <PTLiveClassCard
        title={t('onboarding.liveClassesGuide.title')}
        description={
          <InterText fontSize={16} style={{ paddingRight: isMediumSize ? 50 : 90 }}>
            {t('onboarding.liveClassesGuide.description')}
          </InterText>
        }
        actionLabel={t('onboarding.liveClassesGuide.buttonCaption')}
        onActionPress={onDownloadPdfPress}
        image={
          <Image
            source={require('../images/live-classes-guide-card.png')}
            aria-hidden
            style={[styles.image, { width: size, height: size }, isMediumSize && styles.medium]}
          />
        }
      />
    </View>
  );
};

const styles = StyleSheet.create({
  image: { position: 'absolute', right: 0, bottom: 0, zIndex: -1, borderBottomRightRadius: 8 },
  // Moves the image past the card's padding, into the corner.
  medium: { right: -24, bottom: -24 },
});

import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { VTText } from '@talkvane/components';
import { secondaryFontFamily, useDimension } from '@talkvane/themes';
import { images } from '../images';
import { usePlatformTourContext } from '../PlatformTourProvider';
import { PTLiveClassCard } from './PTLiveClassCard';

export const PTLiveClassConfigCard = () => {
  const { t } = useTranslation();
  const { onZoomLinkPress } = usePlatformTourContext();
  const { isMediumSize } = useDimension();
  return (
    <View style={!isMediumSize && styles.large}>
      <PTLiveClassCard
        title={t('onboarding.liveClassesConfiguration.title')}
        description={
          <VTText fontSize={16} fontFamily={secondaryFontFamily} style={styles.text}>
            {t('onboarding.liveClassesConfiguration.description')}
          </VTText>
        }
        actionLabel={t('onboarding.liveClassesConfiguration.buttonCaption')}
        onActionPress={() => onZoomLinkPress()}
        image={
          <Image
            source={images.meetings}
            aria-hidden
            style={[styles.logo, !isMediumSize && styles.corner]}
          />
        }
      />
    </View>
  );
};

const styles = StyleSheet.create({
  large: { width: 300, height: '100%' },
  text: { marginRight: 20 },
  logo: { width: 89, height: 20 },
  corner: { position: 'absolute', right: 24, bottom: 30 },
});

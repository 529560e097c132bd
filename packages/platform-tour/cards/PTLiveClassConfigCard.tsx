import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { InterText } from '@talkvane/components';
import { useDimension } from '@talkvane/themes';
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
          <InterText fontSize={16} style={styles.text}>
            {t('onboarding.liveClassesConfiguration.description')}
          </InterText>
        }
        actionLabel={t('onboarding.liveClassesConfiguration.buttonCaption')}
        onActionPress={() => onZoomLinkPress()}
        image={
          <Image
            source={require('../images/zoom_icon-178x40.png')}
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

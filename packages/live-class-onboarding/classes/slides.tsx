import { VTText } from '@talkvane/components';
import { secondaryFontFamily, useDimension, useStyledTheme } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

type ContentProps = { image: ImageSourcePropType; title: string; description: string };

type TextsProps = { title: string; text: string; sizes: [number, number]; isCentered?: boolean };

const Texts = ({ title, text, sizes: [large, small], isCentered }: TextsProps) => {
  const { color } = useStyledTheme();
  const font = {
    fontFamily: secondaryFontFamily,
    textAlign: isCentered ? 'center' : 'left',
  } as const;
  return (
    <View>
      <VTText
        {...font}
        fontType="bold"
        fontSize={large}
        lineHeight={large * 1.3}
        color={color.black}
      >
        {title}
      </VTText>
      <VTText {...font} fontSize={small} lineHeight={small * 1.4}>
        {text}
      </VTText>
    </View>
  );
};

/** The title and text of this onboarding step, which every slide repeats. */
const StepTexts = ({ isCentered }: Pick<TextsProps, 'isCentered'>) => {
  const { t } = useTranslation();
  return (
    <Texts
      title={t('vtapp.lconboarding.step2.name')}
      text={t('vtapp.lconboarding.step2.action')}
      sizes={[16, 12]}
      isCentered={isCentered}
    />
  );
};

const DesktopContent = ({ image, title, description }: ContentProps) => (
  <View style={styles.desktop}>
    <View style={styles.half}>
      <Texts title={title} text={description} sizes={[24, 16]} />
      <StepTexts />
    </View>
    <Image aria-hidden source={image} style={[styles.image, styles.overlapping]} />
  </View>
);

const MobileContent = ({ image, title, description }: ContentProps) => (
  <View style={styles.mobile}>
    <Texts title={title} text={description} sizes={[16, 16]} isCentered />
    <Image aria-hidden source={image} style={styles.image} />
    <StepTexts isCentered />
  </View>
);

type InfoProps = Omit<ContentProps, 'image'> & {
  desktopImage: ImageSourcePropType;
  mobileImage: ImageSourcePropType;
};

const BookClassInfoContent = ({ desktopImage, mobileImage, ...texts }: InfoProps) =>
  useDimension().isLargeScreen ? (
    <DesktopContent image={desktopImage} {...texts} />
  ) : (
    <MobileContent image={mobileImage} {...texts} />
  );

export const CasualClassesInfo = () => {
  const { t } = useTranslation();
  return (
    <BookClassInfoContent
      title={t('vtapp.lconboarding.step2.casual.title')}
      description={t('vtapp.lconboarding.step2.casual.description')}
      desktopImage={require('../assets/carousel/desktop/casual-classes.png')}
      mobileImage={require('../assets/carousel/mobile/casual-classes.png')}
    />
  );
};

export const TraditionalClassesInfo = () => {
  const { t } = useTranslation();
  return (
    <BookClassInfoContent
      title={t('vtapp.lconboarding.step2.traditional.title')}
      description={t('vtapp.lconboarding.step2.traditional.description')}
      desktopImage={require('../assets/carousel/desktop/traditional-classes.png')}
      mobileImage={require('../assets/carousel/mobile/traditional-classes.png')}
    />
  );
};

export const PrivateClassesInfo = () => {
  const { t } = useTranslation();
  return (
    <BookClassInfoContent
      title={t('vtapp.lconboarding.step2.private.title')}
      description={t('vtapp.lconboarding.step2.private.description')}
      desktopImage={require('../assets/carousel/desktop/private-classes.png')}
      mobileImage={require('../assets/carousel/mobile/private-classes.png')}
    />
  );
};

const styles = StyleSheet.create({
  desktop: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  // Keeps the text on top of the image, which extends into the text's half of the slide.
  half: { width: '50%', paddingRight: 50, gap: 20, zIndex: 1 },
  mobile: { alignItems: 'center', gap: 12, maxWidth: '100%' },
  image: { width: 305, height: 302, maxWidth: '100%', resizeMode: 'contain' },
  overlapping: { flex: 1, width: 'auto', maxWidth: 'none' as never, marginLeft: -50 },
});

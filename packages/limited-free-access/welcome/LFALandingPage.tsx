import { useTranslation } from 'react-i18next';
import {
  Image,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ImageSourcePropType,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FillerImage, TalkvaneLogoWhite, VTButton, VTText } from '@talkvane/components';
import {
  LOW_WINDOW,
  primaryFontFamily,
  space,
  useDimension,
  useStyledTheme,
} from '@talkvane/themes';

const sky: ImageSourcePropType = require('../images/sky.png');

/** The maximum width of texts and buttons. */
const MAX_TEXT_WIDTH = 600;

/** In wide windows, shows the image's balloon to the left of the text, and its plane to the right. */
const SkyBeside = ({ height }: { height: number }) => {
  const size = { width: height * 1.6, height };
  const side = { width: height * 0.74 };
  return (
    <View aria-hidden style={[styles.sky, { height, top: height * 0.2 }]}>
      <View style={[styles.side, side]}>
        <Image source={sky} style={size} />
      </View>
      <View style={[styles.side, side, styles.right]}>
        <Image source={sky} style={size} />
      </View>
    </View>
  );
};

type Props = { onLFAPress: () => void; onStudentLoginPress: () => void };

/** The first page for signed-out students if the school offers free access. */
export const LFALandingPage = ({ onLFAPress, onStudentLoginPress }: Props) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { isMediumSize, isDesktop } = useDimension();
  const { width, height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  // In low windows, large texts and a large image would push the buttons out of view.
  const isCompact = isMediumSize || height < LOW_WINDOW;
  const share = (medium: number, other: number) => height * (isMediumSize ? medium : other);
  const skyHeight = share(0.8, 0.74);
  // Limits the image's height on narrow phones. Otherwise there would be a gap between the people in the
  // image and the ground line.
  const imageHeight = Math.min(isCompact ? 216 : 300, width * 0.56);
  const title = {
    fontFamily: primaryFontFamily,
    fontType: 'bold',
    fontSize: isCompact ? 35 : 40,
    lineHeight: isCompact ? 44 : 50,
    textAlign: 'center',
    // Limits the font size, because the longest word of the title must fit on a small phone.
    maxFontSizeMultiplier: 1.3,
  } as const;

  return (
    <ScrollView
      style={{ backgroundColor: color.background }}
      contentContainerStyle={[styles.page, { paddingBottom: insets.bottom + space.l }]}
    >
      {/* A blue area that keeps the white text readable until the background image has loaded. */}
      <View
        style={[styles.background, { height: skyHeight * 0.88, backgroundColor: color.primary }]}
      />
      <Image
        source={require('../images/background.png')}
        resizeMode="stretch"
        style={[styles.background, { height: skyHeight }]}
      />
      {isDesktop && <SkyBeside height={Math.min(height * 0.48, (width - MAX_TEXT_WIDTH) * 0.66)} />}
      {!isMediumSize && <View style={{ height: height * 0.1 }} />}
      <View style={[styles.center, { minHeight: share(0.8, 0.7) }]}>
        {!isDesktop && <FillerImage source={sky} />}
        <View style={{ marginBottom: insets.top || 20 }}>
          <TalkvaneLogoWhite width={isCompact ? 130 : 200} />
        </View>
        <VTText role="heading" aria-level={1} {...title} color={color.yellow}>
          {t('vtapp.lfa.landing.title1')}
        </VTText>
        <VTText {...title} color={color.white}>
          {t('vtapp.lfa.landing.title2')}
        </VTText>
        <Image
          source={require('../images/landing-page.png')}
          resizeMode="contain"
          style={[styles.image, { height: imageHeight }]}
        />
        <View style={[styles.groundLine, { backgroundColor: color.backgroundVtBlue50 }]} />
      </View>
      <View style={styles.actions}>
        <VTButton
          type="accent"
          size="huge"
          labelStyle={[styles.label, { color: color.white }]}
          onPress={onLFAPress}
        >
          {t('vtapp.lfa.landing.cta')}
        </VTButton>
        <VTButton type="accent" mode="text" labelStyle={styles.link} onPress={onStudentLoginPress}>
          {t('vtapp.lfa.landing.studentLogin')}
        </VTButton>
      </View>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center' },
  sky: {
    position: 'absolute',
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  side: { overflow: 'hidden' },
  right: { alignItems: 'flex-end' },
  background: { position: 'absolute', top: 0, width: '100%' },
  center: {
    width: '100%',
    maxWidth: MAX_TEXT_WIDTH,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingTop: space.l,
    paddingHorizontal: space.m,
  },
  image: { width: '104%', marginTop: space.m },
  groundLine: { width: '100%', height: 4, borderRadius: 2 },
  actions: {
    width: '100%',
    maxWidth: MAX_TEXT_WIDTH,
    marginTop: 'auto',
    paddingTop: space.l,
    paddingHorizontal: space.l,
    gap: space.s,
  },
  label: { fontSize: 18, fontWeight: 'bold' },
  link: { textDecorationLine: 'underline' },
});

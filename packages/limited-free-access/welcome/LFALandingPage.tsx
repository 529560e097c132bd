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
import { SparePicture, TalkvaneLogoWhite, VTButton, VTText } from '@talkvane/components';
import { primaryFontFamily, space, useDimension, useStyledTheme } from '@talkvane/themes';

const sky: ImageSourcePropType = require('../images/sky.png');

/** The widest that words and buttons get. */
const WORDS = 600;

/** On wide windows the balloon is at one side of the words, and the plane has flown to the other. */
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

/** The first page for those who aren't signed in where the school offers free access. */
export const LFALandingPage = ({ onLFAPress, onStudentLoginPress }: Props) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { isMediumSize, isDesktop } = useDimension();
  const { width, height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const share = (medium: number, other: number) => height * (isMediumSize ? medium : other);
  const skyHeight = share(0.8, 0.74);
  // No higher than it gets on a narrow phone, or the people would float above their ground.
  const pictureHeight = Math.min(isMediumSize ? 216 : 300, width * 0.56);
  const title = {
    fontFamily: primaryFontFamily,
    fontType: 'bold',
    fontSize: isMediumSize ? 35 : 40,
    lineHeight: isMediumSize ? 44 : 50,
    textAlign: 'center',
    // Large as the title is, its longest word must fit a small phone.
    maxFontSizeMultiplier: 1.3,
  } as const;

  return (
    <ScrollView
      style={{ backgroundColor: color.background }}
      contentContainerStyle={[styles.page, { paddingBottom: insets.bottom + space.l }]}
    >
      {/* White letters stand on the picture: its blue is there before it, down to where its curve begins. */}
      <View
        style={[styles.background, { height: skyHeight * 0.88, backgroundColor: color.primary }]}
      />
      <Image
        source={require('../images/background.png')}
        resizeMode="stretch"
        style={[styles.background, { height: skyHeight }]}
      />
      {isDesktop && <SkyBeside height={Math.min(height * 0.48, (width - WORDS) * 0.66)} />}
      {!isMediumSize && <View style={{ height: height * 0.1 }} />}
      <View style={[styles.centre, { minHeight: share(0.8, 0.7) }]}>
        {!isDesktop && <SparePicture source={sky} />}
        <View style={{ marginBottom: insets.top || 20 }}>
          <TalkvaneLogoWhite width={isMediumSize ? 130 : 200} />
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
          style={[styles.picture, { height: pictureHeight }]}
        />
        <View style={[styles.ground, { backgroundColor: color.backgroundVtBlue50 }]} />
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
  centre: {
    width: '100%',
    maxWidth: WORDS,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingTop: space.l,
    paddingHorizontal: space.m,
  },
  picture: { width: '104%', marginTop: space.m },
  ground: { width: '100%', height: 4, borderRadius: 2 },
  actions: {
    width: '100%',
    maxWidth: WORDS,
    marginTop: 'auto',
    paddingTop: space.l,
    paddingHorizontal: space.l,
    gap: space.s,
  },
  label: { fontSize: 18, fontWeight: 'bold' },
  link: { textDecorationLine: 'underline' },
});

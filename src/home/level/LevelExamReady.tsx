import { useNavigation } from '@react-navigation/native';
import { BackgroundImage, FullscreenConfeti } from '@talkvane/components';
import { centeredText, space, useAnimatedTo } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { Animated, StyleSheet, View } from 'react-native';
import { RootRoute } from '../../navigation/routes';
import { ActionButton, BodyText, Colors, Heading, useColors } from '../../ui';

/** The diameters of the rings behind the medal. */
const RINGS = [820, 560, 320];
/** The distance between the card's top and the center of the medal. */
const MEDAL_Y = 72;
const ringOf = (size: number) => ({
  top: MEDAL_Y - size / 2,
  width: size,
  height: size,
  borderRadius: size / 2,
});

/** Congratulates the student on finishing the level, and opens the level exam. */
export const LevelExamReady = ({ levelNum }: { levelNum: number }) => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { primary, secondary } = useColors();
  // The card, the texts and the button fade in one after the other.
  const card = useAnimatedTo(1, { from: 0, duration: 500 });
  const group = useAnimatedTo(1, { from: 0, delay: 500, duration: 1000 });
  const button = useAnimatedTo(1, { from: 0, delay: 1500, duration: 1500 });

  return (
    <Animated.View style={[styles.card, { backgroundColor: primary, opacity: card }]}>
      {RINGS.map((size) => (
        <View key={size} style={[styles.ring, ringOf(size)]} />
      ))}
      <FullscreenConfeti />
      <Animated.View style={[styles.group, { opacity: group }]}>
        <BackgroundImage
          source={require('../../assets/images/level/certificate-badge.png')}
          style={styles.badge}
        >
          <BodyText
            size="medal"
            color={Colors.onPrimary}
            maxFontSizeMultiplier={1}
            style={styles.level}
          >
            {levelNum}
          </BodyText>
        </BackgroundImage>
        <Heading
          level="praise"
          color={Colors.onPrimary}
          // Ignores the system's font size, because the title is one long word that already fills the width
          // of a small phone.
          maxFontSizeMultiplier={1}
          centered
        >
          {t('levelExamReady.congratulations')}
        </Heading>
        <BodyText size="aside" color={Colors.onPrimary} style={styles.text}>
          {t('levelExamReady.levelCompleted')}
        </BodyText>
      </Animated.View>
      <Animated.View style={[styles.button, { opacity: button }]}>
        <ActionButton
          title={t('levelExamReady.takeLevelExam')}
          onPress={() => navigation.navigate(RootRoute.EOL_EXAM)}
          style={{ backgroundColor: secondary }}
        />
      </Animated.View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  card: { alignItems: 'center', margin: 10, borderRadius: 4, overflow: 'hidden' },
  // A dark color, because white text overlaps the rings.
  ring: { position: 'absolute', backgroundColor: 'rgba(0, 50, 150, 0.14)' },
  group: { width: '100%', alignItems: 'center', paddingHorizontal: 15 },
  badge: {
    width: 133,
    height: 119,
    marginTop: 20,
    marginBottom: 15,
    alignItems: 'center',
    justifyContent: 'center',
  },
  level: { marginTop: -20 },
  text: { ...centeredText, maxWidth: 420, marginTop: space.xs },
  button: { width: '100%', marginTop: 5 },
});

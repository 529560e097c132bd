import { animateTo, useAnimatedLoop } from '@talkvane/themes';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { BodyText, Colors, useColors } from '../../ui';

/** A text on an animated blob. */
export const BlobPlaceholder = ({ text, minHeight }: { text: string; minHeight: number }) => {
  const { width, height } = useWindowDimensions();
  const { primaryMedium } = useColors();
  const phase = useAnimatedLoop((value) =>
    animateTo(value, 1, { duration: 9000, easing: Easing.linear }),
  );

  const turn = (from: string, to: string) =>
    phase.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const swell = phase.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0.92, 1, 0.92] });
  const background = { backgroundColor: primaryMedium };
  return (
    <View style={[styles.box, { minHeight }]}>
      <View aria-hidden style={styles.behind}>
        <Animated.View
          style={[
            styles.blob,
            background,
            { transform: [{ scale: swell }, { rotate: turn('0deg', '360deg') }] },
          ]}
        />
        <Animated.View
          style={[
            styles.blob,
            background,
            { transform: [{ scale: swell }, { rotate: turn('70deg', '-290deg') }] },
          ]}
        />
      </View>
      <BodyText
        size="headword"
        color={Colors.primary}
        centered
        style={{ maxWidth: Math.min(width, height) / 2 }}
      >
        {text}
      </BodyText>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  behind: {
    position: 'absolute',
    top: -20,
    left: -20,
    bottom: -40,
    right: -40,
    alignItems: 'center',
    justifyContent: 'center',
    opacity: 0.4,
  },
  blob: {
    position: 'absolute',
    width: 230,
    height: 210,
    borderTopLeftRadius: 130,
    borderTopRightRadius: 90,
    borderBottomRightRadius: 120,
    borderBottomLeftRadius: 80,
  },
});

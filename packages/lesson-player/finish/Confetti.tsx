import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { isWebPlatform } from '@talkvane/themes';

const SIDE = 163;
const GAP = 500;

/** Lies behind the congratulations; where there is room, on both sides of them. */
export const Confetti = () => {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.layer}>
      {isWebPlatform && width >= GAP + 2 * SIDE ? (
        <>
          <Image source={require('../assets/confetti-left.png')} style={styles.side} />
          <Image source={require('../assets/confetti-right.png')} style={styles.side} />
        </>
      ) : (
        <Image source={require('../assets/confetti.png')} style={styles.whole} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: -25,
    bottom: 25,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: GAP,
    pointerEvents: 'none',
  },
  side: { width: SIDE, height: 227, resizeMode: 'cover' },
  whole: { width: 637, height: 227, flexShrink: 0, resizeMode: 'cover' },
});

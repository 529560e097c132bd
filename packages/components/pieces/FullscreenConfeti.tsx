import { useAnimatedTo, useReducedMotion } from '@talkvane/themes';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';

const COLORS = ['#0068E0', '#FFD43D', '#F2486B', '#00897F', '#FF7A1A', '#6A3FD0'];
const PIECES = 60;
const FALL_MS = 4500;

/** Returns a number between 0 and 1 that seems random, but is the same on each render. */
const scatter = (index: number, step: number) => (index * step) % 1;

/**
 * Confetti that falls once, over the height of the window by default. Lets touches through to the content
 * behind it.
 */
export const FullscreenConfeti = ({ fallHeight }: { fallHeight?: number }) => {
  const window = useWindowDimensions();
  const { width } = window;
  const height = fallHeight ?? window.height;
  const duration = FALL_MS * (height / window.height);
  const prefersReducedMotion = useReducedMotion();
  const fall = useAnimatedTo(1, { from: 0, duration, easing: Easing.linear });

  if (prefersReducedMotion) return null;
  return (
    <View aria-hidden style={styles.layer}>
      {Array.from({ length: PIECES }, (_, index) => {
        const start = scatter(index, 0.618) * 0.4;
        const range = { inputRange: [start, start + 0.6], extrapolate: 'clamp' as const };
        const drift = (scatter(index, 0.414) - 0.5) * 160;
        const turns = 1 + scatter(index, 0.732) * 3;
        return (
          <Animated.View
            key={index}
            style={[
              styles.piece,
              {
                left: scatter(index, 0.755) * width,
                height: 8 + (index % 3) * 4,
                borderRadius: index % 4 ? 2 : 6,
                backgroundColor: COLORS[index % COLORS.length],
                opacity: fall.interpolate({
                  inputRange: [start + 0.45, start + 0.6],
                  outputRange: [1, 0],
                  extrapolate: 'clamp',
                }),
                transform: [
                  { translateY: fall.interpolate({ ...range, outputRange: [-30, height + 30] }) },
                  { translateX: fall.interpolate({ ...range, outputRange: [0, drift] }) },
                  {
                    rotate: fall.interpolate({
                      ...range,
                      outputRange: ['0deg', `${turns * 360}deg`],
                    }),
                  },
                ],
              },
            ]}
          />
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  piece: { position: 'absolute', top: 0, width: 9 },
});

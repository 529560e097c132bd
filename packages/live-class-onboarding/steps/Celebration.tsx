import { animateTo, useAnimatedLoop, useAnimatedTo, useStyledTheme } from '@talkvane/themes';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';

const PIECES = 18;
const FALL_MS = 2600;
const easeOutBack = Easing.out(Easing.back(2));

/** Spreads the confetti evenly, because random positions could leave gaps. */
const pieces = Array.from({ length: PIECES }, (_, index) => ({
  left: `${(index * 37) % 96}%` as const,
  start: ((index * 53) % 100) / 100,
  turns: index % 2 ? 1 : -1,
}));

/** A medal that pops up in the middle, and confetti that keeps falling. */
export const Celebration = () => {
  const { color } = useStyledTheme();
  const size = useAnimatedTo(1, { from: 0, duration: 600, easing: easeOutBack });
  const fall = useAnimatedLoop((value) =>
    animateTo(value, 1, { duration: FALL_MS, easing: Easing.linear }),
  );

  const colors = [color.primary, color.yellow, color.accent, color.aquaBlue];
  return (
    <View aria-hidden style={styles.area}>
      {pieces.map(({ left, start, turns }, index) => {
        const progress = Animated.modulo(Animated.add(fall, start), 1);
        return (
          <Animated.View
            key={index}
            style={[
              styles.piece,
              {
                left,
                backgroundColor: colors[index % colors.length],
                opacity: progress.interpolate({
                  inputRange: [0, 0.1, 0.8, 1],
                  outputRange: [0, 1, 1, 0],
                }),
                transform: [
                  {
                    translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [0, 340] }),
                  },
                  {
                    rotate: progress.interpolate({
                      inputRange: [0, 1],
                      outputRange: ['0deg', `${turns * 540}deg`],
                    }),
                  },
                ],
              },
            ]}
          />
        );
      })}
      <Animated.View style={{ transform: [{ scale: size }] }}>
        <Svg width={200} height={200} viewBox="0 0 200 200">
          <Path d="M62 120L40 190L72 176L92 198L108 134z" fill={color.accent} />
          <Path d="M138 120L160 190L128 176L108 198L92 134z" fill={color.accent} />
          <Circle cx={100} cy={84} r={76} fill={color.yellow} />
          <Circle cx={100} cy={84} r={60} fill={color.primary} />
          <Path
            d="M72 86L92 106L130 64"
            stroke={color.white}
            strokeWidth={14}
            strokeLinecap="round"
            strokeLinejoin="round"
            fill="none"
          />
        </Svg>
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  area: {
    width: 500,
    maxWidth: '100%',
    height: 360,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  piece: { position: 'absolute', top: 0, width: 10, height: 16, borderRadius: 3 },
});

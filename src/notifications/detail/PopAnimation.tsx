import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { isWebPlatform, useMotion } from '@talkvane/themes';
import { Colors } from '../../ui';

const SIZE = 120;
const FRAMES_PER_SECOND = 30;
const FIRST = 20;
const LAST = 73;

/** Frames of a film that runs once when its screen opens. */
const useFrames = () => {
  const isStill = !useMotion().enter;
  const [frame] = useState(() => new Animated.Value(FIRST));
  useEffect(() => {
    const film = Animated.timing(frame, {
      toValue: LAST,
      duration: isStill ? 0 : ((LAST - FIRST) / FRAMES_PER_SECOND) * 1000,
      easing: Easing.linear,
      useNativeDriver: !isWebPlatform,
    });
    film.start();
    return film.stop;
  }, [frame, isStill]);
  return frame;
};

/** A dot grows, makes room for the picture that pops up, and settles at its shoulder. */
const PopAnimation = ({ children }: { children: ReactNode }) => {
  const frame = useFrames();
  const through = (inputRange: number[], outputRange: number[]) =>
    frame.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  const dot = [
    { translateX: through([34, 46], [0, 30]) },
    { translateY: through([34, 46], [0, -32]) },
    { scale: through([20, 30, 34, 46, 52, 58], [0, 1.15, 1, 0.22, 0.3, 0.26]) },
  ];
  const picture = [
    { scale: through([39, 47, 52], [0, 1.12, 1]) },
    {
      rotate: frame.interpolate({
        inputRange: [39, 52, 56, 61, 66, 73],
        outputRange: ['0deg', '0deg', '12deg', '-9deg', '5deg', '0deg'],
      }),
    },
  ];
  return (
    <View style={styles.frame} aria-hidden>
      <Animated.View style={[styles.layer, { transform: picture }]}>
        <Svg width={SIZE} height={SIZE} viewBox="0 0 120 120">
          {children}
        </Svg>
      </Animated.View>
      <Animated.View style={[styles.layer, { transform: dot }]}>
        <Svg width={SIZE} height={SIZE} viewBox="0 0 120 120">
          <Circle cx={60} cy={60} r={40} fill={Colors.secondary} />
        </Svg>
      </Animated.View>
    </View>
  );
};

export const BellAnimation = () => (
  <PopAnimation>
    <Circle cx={60} cy={97} r={9} fill={Colors.primaryDark} />
    <Path
      d="M60 22c-19 0-31 14-31 33v17c0 6-9 9-9 15 0 4 3 6 7 6h66c4 0 7-2 7-6 0-6-9-9-9-15V55c0-19-12-33-31-33z"
      fill={Colors.primary}
    />
    <Path
      d="M42 56c0-10 5-17 13-20"
      stroke="#fff"
      strokeWidth={5}
      strokeLinecap="round"
      fill="none"
    />
    <Circle cx={60} cy={20} r={7} fill={Colors.primaryDark} />
  </PopAnimation>
);

export const TestAnimation = () => (
  <PopAnimation>
    <Rect x={28} y={18} width={64} height={86} rx={10} fill={Colors.primary} />
    <Rect x={36} y={28} width={48} height={66} rx={5} fill="#fff" />
    {[42, 60, 78].map((y) => (
      <Path
        key={y}
        d={`M42 ${y}l4 4 7-8M60 ${y}h17`}
        stroke={Colors.primaryDark}
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    ))}
  </PopAnimation>
);

/** A day on which nothing takes place. */
export const CalendarAnimation = () => (
  <PopAnimation>
    <Rect x={24} y={26} width={72} height={74} rx={10} fill={Colors.primary} />
    <Rect x={32} y={46} width={56} height={46} rx={5} fill="#fff" />
    <Path
      d="M43 18v16M77 18v16M51 60l18 18M69 60l-18 18"
      stroke={Colors.primaryDark}
      strokeWidth={6}
      strokeLinecap="round"
      fill="none"
    />
  </PopAnimation>
);

const styles = StyleSheet.create({
  frame: { width: SIZE, height: 140, alignSelf: 'center', justifyContent: 'center' },
  layer: { position: 'absolute', top: 10, left: 0 },
});

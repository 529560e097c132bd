import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { isWebPlatform, useIsStill } from '@talkvane/themes';
import { Colors } from '../../ui';

const SIZE = 140;
const INK = '#1B2340';
const FRAMES_PER_SECOND = 30;
const FIRST = 20;
const LAST = 73;

/** Frames of a film that runs once when its screen opens. */
const useFrames = () => {
  const isStill = useIsStill();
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

/** The picture pops up and shakes itself, and a dot settles on its shoulder: something is new. */
const PopAnimation = ({ children }: { children: ReactNode }) => {
  const frame = useFrames();
  const through = (inputRange: number[], outputRange: number[]) =>
    frame.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  const picture = [
    { scale: through([20, 25, 29], [0.6, 1.1, 1]) },
    {
      rotate: frame.interpolate({
        inputRange: [20, 29, 34, 40, 46, 52],
        outputRange: ['0deg', '0deg', '12deg', '-9deg', '5deg', '0deg'],
        extrapolate: 'clamp',
      }),
    },
  ];
  const dot = [{ scale: through([48, 55, 60], [0, 1.25, 1]) }];
  return (
    <View style={styles.frame} aria-hidden>
      <Animated.View style={[styles.layer, { transform: picture }]}>
        <Svg width={SIZE} height={SIZE} viewBox="0 0 120 120">
          {children}
        </Svg>
      </Animated.View>
      <Animated.View style={[styles.layer, styles.dot, { transform: dot }]} />
    </View>
  );
};

/** What all that pops up has in common. */
const Face = ({ y }: { y: number }) => (
  <>
    <Circle cx={49} cy={y} r={4} fill={INK} />
    <Circle cx={71} cy={y} r={4} fill={INK} />
    <Path
      d={`M52 ${y + 9}q8 7 16 0`}
      stroke={INK}
      strokeWidth={4}
      strokeLinecap="round"
      fill="none"
    />
  </>
);

export const BellAnimation = () => (
  <PopAnimation>
    <Circle cx={60} cy={20} r={7} fill="#E0861C" />
    <Circle cx={60} cy={97} r={10} fill="#E0861C" />
    <Path
      d="M60 22c-19 0-31 14-31 33v17c0 6-9 9-9 15 0 4 3 6 7 6h66c4 0 7-2 7-6 0-6-9-9-9-15V55c0-19-12-33-31-33z"
      fill="#FFB02E"
    />
    <Path
      d="M40 54c1-9 5-15 12-18"
      stroke="#fff"
      strokeWidth={5}
      strokeLinecap="round"
      fill="none"
    />
    <Face y={62} />
  </PopAnimation>
);

export const TestAnimation = () => (
  <PopAnimation>
    <Rect x={26} y={20} width={68} height={88} rx={10} fill={Colors.primary} />
    <Rect x={34} y={30} width={52} height={70} rx={5} fill="#fff" />
    <Rect x={46} y={13} width={28} height={15} rx={6} fill="#FFD43D" />
    <Face y={50} />
    {[74, 88].map((y) => (
      <Path
        key={y}
        d={`M42 ${y}l4 4 7-8M60 ${y}h17`}
        stroke={Colors.primary}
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
    <Rect x={26} y={26} width={68} height={80} rx={12} fill="#E4EAF5" />
    <Path d="M26 48V38a12 12 0 0 1 12-12h44a12 12 0 0 1 12 12v10z" fill="#F2486B" />
    <Path d="M44 18v16M76 18v16" stroke={INK} strokeWidth={7} strokeLinecap="round" />
    <Path
      d="M42 70q7 6 14 0M64 70q7 6 14 0M56 86h8"
      stroke={INK}
      strokeWidth={4}
      strokeLinecap="round"
      fill="none"
    />
  </PopAnimation>
);

const styles = StyleSheet.create({
  frame: { width: SIZE, height: SIZE, alignSelf: 'center' },
  layer: { position: 'absolute' },
  dot: {
    top: 14,
    right: 20,
    width: 30,
    height: 30,
    borderRadius: 15,
    borderWidth: 4,
    borderColor: Colors.background,
    backgroundColor: Colors.secondary,
  },
});

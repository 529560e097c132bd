import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Circle, Path, Rect, Svg } from 'react-native-svg';
import { animateTo, useAnimatedLoop } from '@talkvane/themes';

type Props = { isPlaying: boolean };

/** Returns a value that loops from 0 to 1. With reduced motion, it stays at 1. */
const useLoop = (isPlaying: boolean, duration: number) =>
  useAnimatedLoop((value) => animateTo(value, 1, { duration, easing: Easing.inOut(Easing.quad) }), {
    isOn: isPlaying,
    rest: 1,
  });

export const GrowingPlant = ({ isPlaying }: Props) => {
  const growth = useLoop(isPlaying, 2500);
  const scale = growth.interpolate({ inputRange: [0, 0.6, 1], outputRange: [0.3, 1, 1] });
  return (
    <View aria-hidden style={styles.plant}>
      <Animated.View style={{ transform: [{ scale }], transformOrigin: 'bottom' }}>
        <Svg width={110} height={90} viewBox="0 0 110 90">
          <Path d="M55 90V30" stroke="#00706B" strokeWidth={6} />
          <Path d="M55 58C20 60 12 36 10 18c26 0 44 12 45 40z" fill="#00897F" />
          <Path d="M55 48c2-30 20-42 45-44 0 24-12 44-45 44z" fill="#2BB5A4" />
        </Svg>
      </Animated.View>
      <Svg width={80} height={56} viewBox="0 0 80 56">
        <Path d="M6 8h68l-8 44a5 5 0 0 1-5 4H19a5 5 0 0 1-5-4z" fill="#FF6600" />
        <Rect width={80} height={14} rx={7} fill="#FFB02E" />
      </Svg>
    </View>
  );
};

export const FlyingPlane = ({ isPlaying }: Props) => {
  const progress = useLoop(isPlaying, 3000);
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-120, 120] });
  const translateY = progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: [40, 0, -40] });
  const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ['4deg', '-10deg'] });
  return (
    <View aria-hidden style={styles.sky}>
      <Svg width={320} height={180} viewBox="0 0 320 180" style={styles.behind}>
        <Circle cx={250} cy={50} r={34} fill="#FFD43D" />
        <Path
          d="M30 150q130-20 260-110"
          stroke="#99CBFF"
          strokeWidth={4}
          strokeDasharray="2 12"
          strokeLinecap="round"
          fill="none"
        />
        <Path
          d="M36 70a18 18 0 0 1 34-8 14 14 0 0 1 22 12 12 12 0 0 1-4 22H40a14 14 0 0 1-4-26z"
          fill="#fff"
        />
      </Svg>
      <Animated.View style={{ transform: [{ translateX }, { translateY }, { rotate }] }}>
        <Svg width={84} height={64} viewBox="0 0 84 64">
          <Path d="M2 30 82 2 58 60 36 42z" fill="#0068E0" />
          <Path d="M82 2 36 42l-2 18 10-12z" fill="#004DAD" />
        </Svg>
      </Animated.View>
    </View>
  );
};

type BubbleProps = { color: string; side: 'left' | 'right' };

const Bubble = ({ color, side }: BubbleProps) => (
  <Svg
    width={130}
    height={96}
    viewBox="0 0 130 96"
    style={side === 'right' && { transform: [{ scaleX: -1 }] }}
  >
    <Path
      d="M20 0h90a20 20 0 0 1 20 20v34a20 20 0 0 1-20 20H46L22 96V74h-2A20 20 0 0 1 0 54V20A20 20 0 0 1 20 0z"
      fill={color}
    />
    {[40, 65, 90].map((x) => (
      <Circle key={x} cx={x} cy={37} r={7} fill="#fff" />
    ))}
  </Svg>
);

export const TalkingBubbles = ({ isPlaying }: Props) => {
  const talk = useLoop(isPlaying, 2400);
  const first = talk.interpolate({ inputRange: [0, 0.2, 1], outputRange: [0.7, 1, 1] });
  const second = talk.interpolate({ inputRange: [0, 0.4, 0.6, 1], outputRange: [0.7, 0.7, 1, 1] });
  return (
    <View aria-hidden style={styles.talk}>
      <Animated.View style={{ transform: [{ scale: first }] }}>
        <Bubble color="#0068E0" side="left" />
      </Animated.View>
      <Animated.View style={[styles.answer, { transform: [{ scale: second }] }]}>
        <Bubble color="#FF6600" side="right" />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  plant: { alignItems: 'center' },
  sky: { width: 320, height: 180, alignItems: 'center', justifyContent: 'center' },
  behind: { position: 'absolute' },
  talk: { width: 260 },
  answer: { alignSelf: 'flex-end', marginTop: -20 },
});

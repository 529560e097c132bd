import { Animated, Easing } from 'react-native';
import { Circle, G, Path, Svg } from 'react-native-svg';
import { animateTo, useAnimatedLoop } from '@talkvane/themes';

const colors = ['#FFD43D', '#FF6600', '#33E2DA', '#F2486B'];
const angles = Array.from({ length: 12 }, (_, index) => index * 30);

/** Rotating rays and confetti behind a badge. */
export const Rays = () => {
  const turn = useAnimatedLoop((value) =>
    animateTo(value, 1, { duration: 16_000, easing: Easing.linear }),
  );
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });

  return (
    <Animated.View aria-hidden style={{ transform: [{ rotate }] }}>
      <Svg width={300} height={300} viewBox="-150 -150 300 300">
        {angles.map((angle, index) => (
          <G key={angle} rotation={angle}>
            <Path d="M-13-146h26L0 0z" fill="#fff" opacity={0.28} />
            <Circle cx={24} cy={-122} r={5} fill={colors[index % colors.length]} />
          </G>
        ))}
      </Svg>
    </Animated.View>
  );
};

import { Animated, Easing } from 'react-native';
import { animateTo, useAnimatedLoop } from '@talkvane/themes';

type LoopTiming = { delay?: number; duration: number };

/** An endless animation from 0 to 1 and back. */
export const useAlternatingLoop = ({ delay, duration }: LoopTiming) => {
  const config = { duration, easing: Easing.inOut(Easing.quad) };
  return useAnimatedLoop(
    (value) => Animated.sequence([animateTo(value, 1, config), animateTo(value, 0, config)]),
    {
      delay,
    },
  );
};

/** An endless animation from 0 to 1, which starts at 0 again each time. */
export const useRestartingLoop = ({ delay, duration }: LoopTiming) =>
  useAnimatedLoop((value) => animateTo(value, 1, { duration, easing: Easing.out(Easing.quad) }), {
    delay,
  });

import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { glide, useRounds, isWebPlatform, useIsStill } from '@talkvane/themes';

type Swing = { delay?: number; duration: number; easing?: (value: number) => number };

/** Moves something there and back, for ever. */
export const useSwing = ({ easing = Easing.inOut(Easing.quad), delay, ...swing }: Swing) =>
  useRounds(
    (value) =>
      Animated.sequence([
        glide(value, 1, { ...swing, easing }),
        glide(value, 0, { ...swing, easing }),
      ]),
    { delay },
  );

/** Moves something there, and again from the start. */
export const useFlight = ({ easing = Easing.out(Easing.quad), delay, ...flight }: Swing) =>
  useRounds((value) => glide(value, 1, { ...flight, easing }), { delay });

/** Lets something rise to its place from below. */
export const useRise = () => {
  const [value] = useState(() => new Animated.Value(0));
  const isStill = useIsStill();
  useEffect(() => {
    const spring = { toValue: 1, mass: 1, damping: 10, stiffness: 40 };
    const rise = isStill
      ? glide(value, 1)
      : Animated.spring(value, { ...spring, useNativeDriver: !isWebPlatform });
    rise.start();
    return () => rise.stop();
  }, [value, isStill]);
  return value;
};

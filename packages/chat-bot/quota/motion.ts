import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { isWebPlatform, useIsStill } from '@talkvane/themes';

type Swing = { delay?: number; duration: number; easing?: (value: number) => number };

const useLoop = (build: (value: Animated.Value) => Animated.CompositeAnimation, delay = 0) => {
  const [value] = useState(() => new Animated.Value(0));
  const [loop] = useState(() =>
    Animated.sequence([Animated.delay(delay), Animated.loop(build(value))]),
  );
  const isStill = useIsStill();
  useEffect(() => {
    if (isStill) return;
    loop.start();
    return () => loop.stop();
  }, [loop, isStill]);
  return value;
};

const to = (value: Animated.Value, toValue: number, { duration, easing }: Swing) =>
  Animated.timing(value, { toValue, duration, easing, useNativeDriver: !isWebPlatform });

/** Moves something there and back, for ever. */
export const useSwing = ({ easing = Easing.inOut(Easing.quad), delay, ...swing }: Swing) =>
  useLoop(
    (value) =>
      Animated.sequence([to(value, 1, { ...swing, easing }), to(value, 0, { ...swing, easing })]),
    delay,
  );

/** Moves something there, and again from the start. */
export const useFlight = ({ easing = Easing.out(Easing.quad), delay, ...flight }: Swing) =>
  useLoop((value) => to(value, 1, { ...flight, easing }), delay);

/** Lets something rise to its place from below. */
export const useRise = () => {
  const [value] = useState(() => new Animated.Value(0));
  const isStill = useIsStill();
  useEffect(() => {
    const common = { toValue: 1, useNativeDriver: !isWebPlatform };
    const rise = isStill
      ? Animated.timing(value, { ...common, duration: 0 })
      : Animated.spring(value, { ...common, mass: 1, damping: 10, stiffness: 40 });
    rise.start();
    return () => rise.stop();
  }, [value, isStill]);
  return value;
};

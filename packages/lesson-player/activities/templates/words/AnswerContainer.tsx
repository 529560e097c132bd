import { useEffect, useState } from 'react';
import { Animated, Easing, type ViewProps, type ViewStyle } from 'react-native';
import { animateTo, useAnimatedLoop, useReducedMotion } from '@talkvane/themes';

const step = (value: Animated.Value, toValue: number, duration: number, bounciness: number) =>
  animateTo(value, toValue, { duration, easing: Easing.elastic(bounciness) });

const grow = (size: Animated.Value) =>
  Animated.sequence([step(size, 1.1, 400, 2), step(size, 1, 250, 1)]);

const shake = (shift: Animated.Value) =>
  Animated.sequence([1, -1, 0].map((to) => step(shift, to, 80, 1)));

/** A row of words that wraps into as many lines as it needs. */
export const wordRow: ViewStyle = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  alignSelf: 'center',
  alignContent: 'center',
  justifyContent: 'center',
  width: '100%',
  maxWidth: 1400,
  paddingHorizontal: 8,
};

/** The row of an answer, which grows for a moment when it is right and shakes when it is wrong. */
export const AnswerContainer = ({
  isSuccess = false,
  isError = false,
  style,
  ...props
}: ViewProps & { isSuccess?: boolean; isError?: boolean }) => {
  const [size] = useState(() => new Animated.Value(1));
  const shift = useAnimatedLoop(shake, { isOn: isError, iterations: 2 });
  const prefersReducedMotion = useReducedMotion();
  useEffect(() => {
    if (isSuccess && !prefersReducedMotion) grow(size).start();
  }, [isSuccess, prefersReducedMotion, size]);
  const translateX = shift.interpolate({
    inputRange: [-1, 1],
    outputRange: [-10, 10],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View
      {...props}
      style={[wordRow, style, { transform: [{ scale: size }, { translateX }] }]}
    />
  );
};

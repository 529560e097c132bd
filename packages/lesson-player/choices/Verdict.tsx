import { useEffect, useState, type PropsWithChildren } from 'react';
import { Animated, Easing, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { isWebPlatform, useIsStill } from '@talkvane/themes';
import { Icon } from '../atoms';
import { useColors } from '../provider';
import { correctAnimation, incorrectAnimation } from './animations';

/** Springs up when the answer was right, and shakes when it was wrong. */
export const useVerdictMotion = (isRight?: boolean) => {
  const [scale] = useState(() => new Animated.Value(0));
  const [shake] = useState(() => new Animated.Value(0));
  const isStill = useIsStill();
  useEffect(() => {
    if (isStill || isRight === undefined) return;
    const motion = isRight ? correctAnimation(scale) : incorrectAnimation(shake);
    motion.start();
    return () => motion.reset();
  }, [isRight, scale, shake, isStill]);
  return {
    transform: [
      { scale: scale.interpolate({ inputRange: [0, 1], outputRange: [1, 1.1] }) },
      { translateX: shake.interpolate({ inputRange: [-1, 0, 1], outputRange: [-5, 0, 5] }) },
    ],
  };
};

/** Says without colour what became of an answer. */
export const VerdictMark = ({
  isRight,
  style,
}: {
  isRight: boolean;
  style?: StyleProp<ViewStyle>;
}) => {
  const colors = useColors();
  const isStill = useIsStill();
  const [size] = useState(() => new Animated.Value(isStill ? 1 : 0));
  useEffect(() => {
    Animated.timing(size, {
      toValue: 1,
      duration: 350,
      easing: Easing.out(Easing.back(2.5)),
      useNativeDriver: !isWebPlatform,
    }).start();
  }, [size]);
  return (
    <Animated.View
      aria-hidden
      style={[
        styles.mark,
        { backgroundColor: isRight ? colors.success : colors.error },
        style,
        { transform: [{ scale: size }] },
      ]}
    >
      <Icon name={isRight ? 'check' : 'times'} type="solid" size={14} color={colors.onSuccess} />
    </Animated.View>
  );
};

/** What the student did, with the verdict at its corner once there is one. */
export const Judged = ({
  isRight,
  style,
  children,
}: PropsWithChildren<{ isRight?: boolean; style?: StyleProp<ViewStyle> }>) => (
  <Animated.View style={[style, useVerdictMotion(isRight)]}>
    {children}
    {isRight !== undefined && <VerdictMark isRight={isRight} style={styles.corner} />}
  </Animated.View>
);

const styles = StyleSheet.create({
  corner: { top: -10, right: -10 },
  mark: {
    position: 'absolute',
    width: 26,
    height: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});

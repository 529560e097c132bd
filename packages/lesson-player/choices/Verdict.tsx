import { useEffect, useState, type PropsWithChildren } from 'react';
import { Animated, Easing, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useSpoken } from '@talkvane/components';
import { useMoving, useReducedMotion } from '@talkvane/themes';
import { Icon } from '../pieces';
import { useColors } from '../provider';
import { correctAnimation, incorrectAnimation } from './animations';

/** Springs up when the answer was right, and shakes when it was wrong. */
export const useVerdictMotion = (isRight?: boolean) => {
  const [scale] = useState(() => new Animated.Value(0));
  const [shake] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();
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

const slowingDown = Easing.out(Easing.cubic);
const overshooting = Easing.out(Easing.back(2.5));
const SPARKS = 8;
const SPARK_WAY = 30;

/** Fly out from a right answer's mark, and are gone. */
const Sparks = () => {
  const { success, vtAppSecondary, primary } = useColors();
  const sparkColors = [success, vtAppSecondary, primary];
  const way = useMoving(1, { from: 0, delay: 80, duration: 550, easing: slowingDown });
  const upTo = (end: number) => way.interpolate({ inputRange: [0, 1], outputRange: [0, end] });
  return Array.from({ length: SPARKS }, (_, index) => {
    const angle = (2 * Math.PI * index) / SPARKS;
    return (
      <Animated.View
        key={index}
        style={[
          styles.spark,
          {
            backgroundColor: sparkColors[index % sparkColors.length],
            opacity: way.interpolate({ inputRange: [0, 0.01, 0.5, 1], outputRange: [0, 1, 1, 0] }),
            transform: [
              { translateX: upTo(SPARK_WAY * Math.cos(angle)) },
              { translateY: upTo(SPARK_WAY * Math.sin(angle)) },
            ],
          },
        ]}
      />
    );
  });
};

/** Says without colour what became of an answer. */
export const VerdictMark = ({
  isRight,
  style,
}: {
  isRight: boolean;
  style?: StyleProp<ViewStyle>;
}) => {
  const { t } = useTranslation();
  const label = t(isRight ? 'lp.right' : 'lp.wrong');
  const spoken = useSpoken(label);
  const colors = useColors();
  const isStill = useReducedMotion();
  const size = useMoving(1, { from: isStill ? 1 : 0, duration: 350, easing: overshooting });
  return (
    <View {...spoken} role="img" aria-label={label} style={[styles.place, style]}>
      {isRight && !isStill && <Sparks />}
      <Animated.View
        style={[
          styles.mark,
          { backgroundColor: isRight ? colors.success : colors.error },
          { transform: [{ scale: size }] },
        ]}
      >
        <Icon name={isRight ? 'check' : 'times'} type="solid" size={14} color={colors.onSuccess} />
      </Animated.View>
    </View>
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
  place: {
    position: 'absolute',
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  mark: {
    width: '100%',
    height: '100%',
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
  },
  spark: { position: 'absolute', width: 6, height: 6, borderRadius: 3 },
});

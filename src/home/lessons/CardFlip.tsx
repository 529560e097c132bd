import { glide } from '@talkvane/themes';
import { useCallback, useEffect, useRef, useState, type ReactNode } from 'react';
import {
  Animated,
  Platform,
  Pressable,
  StyleSheet,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

type Props = {
  sideA: ReactNode;
  sideB: ReactNode;
  style?: StyleProp<ViewStyle>;
  duration?: number;
  /** After how long the card turns back to its front by itself. */
  revertAfterMs?: number;
};

const clamp = { extrapolate: 'clamp' } as const;
/** The two systems count the turn of a hidden face in different directions. */
const hiddenTurn = Platform.OS === 'ios' ? '180deg' : '-180deg';

/** A card with two sides that turns over when it is pressed. */
export default function CardFlip({
  sideA,
  sideB,
  style,
  duration = 500,
  revertAfterMs = 0,
}: Props) {
  const [{ turn, squeeze }] = useState(() => ({
    turn: new Animated.Value(0),
    squeeze: new Animated.Value(0),
  }));
  const [isBack, setBack] = useState(false);
  const running = useRef<Animated.CompositeAnimation>(undefined);

  const flip = useCallback(() => {
    const half = { duration: duration / 2 };
    running.current = Animated.parallel([
      glide(turn, isBack ? 0 : 100, { duration }),
      Animated.sequence([glide(squeeze, 100, half), glide(squeeze, 0, half)]),
    ]);
    running.current.start();
    setBack(!isBack);
  }, [isBack, duration, turn, squeeze]);

  useEffect(() => {
    if (!isBack || !(revertAfterMs > 0)) return;
    const timer = setTimeout(flip, revertAfterMs);
    return () => clearTimeout(timer);
  }, [isBack, revertAfterMs, flip]);
  useEffect(() => () => running.current?.stop(), []);

  const angle = (from: string, to: string) =>
    turn.interpolate({ inputRange: [0, 100], outputRange: [from, to], ...clamp });
  // The faces change places while both stand on edge.
  const opacity = (from: number, to: number) =>
    turn.interpolate({ inputRange: [50, 51], outputRange: [from, to], ...clamp });
  const scale = squeeze.interpolate({ inputRange: [0, 100], outputRange: [1, 0.95], ...clamp });

  return (
    <Pressable accessibilityRole="button" onPress={flip} style={style}>
      <Animated.View style={[styles.fill, { transform: [{ scale }] }]}>
        <Animated.View
          aria-hidden={!isBack}
          style={[
            StyleSheet.absoluteFill,
            { opacity: opacity(0, 1), transform: [{ rotateY: angle(hiddenTurn, '0deg') }] },
          ]}
        >
          {sideB}
        </Animated.View>
        <Animated.View
          aria-hidden={isBack}
          style={[
            styles.fill,
            { opacity: opacity(1, 0), transform: [{ rotateY: angle('0deg', '180deg') }] },
          ]}
        >
          {sideA}
        </Animated.View>
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({ fill: { flexGrow: 1 } });

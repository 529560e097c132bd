import { useAnimatedTo } from '@talkvane/themes';
import { useEffect, useState, type ReactNode } from 'react';
import {
  Animated,
  Platform,
  Pressable,
  StyleSheet,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

type Props = {
  /** The accessibility label, which is the same for both sides. */
  label: string;
  sideA: ReactNode;
  sideB: ReactNode;
  style?: StyleProp<ViewStyle>;
  duration?: number;
  /** The delay after which the card turns back to its front automatically. */
  revertAfterMs?: number;
};

const clamp = { extrapolate: 'clamp' } as const;
/**
 * The angle of the card's back. It is negative except on iOS, because iOS turns the back in the opposite
 * direction.
 */
const backAngle = Platform.OS === 'ios' ? '180deg' : '-180deg';

/** A card with two sides that turns over when it is pressed. */
export default function CardFlip({
  label,
  sideA,
  sideB,
  style,
  duration = 500,
  revertAfterMs = 0,
}: Props) {
  const [isBack, setIsBack] = useState(false);
  const turn = useAnimatedTo(isBack ? 100 : 0, { duration });
  useEffect(() => {
    if (!isBack || !(revertAfterMs > 0)) return;
    const timer = setTimeout(() => setIsBack(false), revertAfterMs);
    return () => clearTimeout(timer);
  }, [isBack, revertAfterMs]);

  const angle = (from: string, to: string) =>
    turn.interpolate({ inputRange: [0, 100], outputRange: [from, to], ...clamp });
  // Swaps the sides halfway, when both are edge-on and can't be seen.
  const opacity = (from: number, to: number) =>
    turn.interpolate({ inputRange: [50, 51], outputRange: [from, to], ...clamp });
  const scale = turn.interpolate({ inputRange: [0, 50, 100], outputRange: [1, 0.95, 1], ...clamp });

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={() => setIsBack(!isBack)}
      style={style}
    >
      <Animated.View style={[styles.fill, { transform: [{ scale }] }]}>
        <Animated.View
          aria-hidden={!isBack}
          style={[
            StyleSheet.absoluteFill,
            { opacity: opacity(0, 1), transform: [{ rotateY: angle(backAngle, '0deg') }] },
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

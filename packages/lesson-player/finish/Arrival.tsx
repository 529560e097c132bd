import { type PropsWithChildren } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { useMoving } from '@talkvane/themes';

/** The slide itself comes in first. */
const START_MS = 120;
const TURN_MS = 110;
const overshooting = Easing.out(Easing.back(1.7));

/**
 * Lets its content spring into place in its turn, from 0. It can be seen and pressed all the while: a
 * page that comes in empty looks broken.
 */
export const Arrival = ({
  turn,
  from = 40,
  style,
  children,
}: PropsWithChildren<{
  turn: number;
  /** How far below its place the content begins. */
  from?: number;
  style?: StyleProp<ViewStyle>;
}>) => {
  const delay = START_MS + turn * TURN_MS;
  const way = useMoving(1, { from: 0, delay, duration: 420, easing: overshooting });

  return (
    <Animated.View
      style={[
        style,
        {
          transform: [
            { translateY: way.interpolate({ inputRange: [0, 1], outputRange: [from, 0] }) },
            { scale: way.interpolate({ inputRange: [0, 1], outputRange: [0.85, 1] }) },
          ],
        },
      ]}
    >
      {children}
    </Animated.View>
  );
};

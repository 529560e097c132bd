import { isWebPlatform } from '@talkvane/themes';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

const COLORS = ['#FFB02E', '#F2486B', '#1FC4CC', '#FFFFFF', '#FFF3DF'];
/** Where each piece flies to from behind the badge, and how far it turns. */
const pieces = Array.from({ length: 28 }, (_, index) => {
  const angle = index * 2.4;
  const reach = 70 + ((index * 37) % 130);
  return {
    x: Math.cos(angle) * reach * 1.5,
    y: Math.sin(angle) * reach * 0.7,
    turn: `${180 + ((index * 83) % 360)}deg`,
    color: COLORS[index % COLORS.length],
  };
});

/** Flies out once and falls. */
export const Confetti = () => {
  const [flight] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const flying = Animated.timing(flight, {
      toValue: 1,
      duration: 2600,
      delay: 400,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: !isWebPlatform,
    });
    flying.start();
    return () => flying.stop();
  }, [flight]);
  const at = (...outputRange: number[]) =>
    flight.interpolate({ inputRange: [0, 0.6, 1], outputRange });
  return (
    <View aria-hidden style={styles.middle}>
      {pieces.map(({ x, y, turn, color }, index) => (
        <Animated.View
          key={index}
          style={[
            styles.piece,
            {
              backgroundColor: color,
              opacity: at(0, 1, 0),
              transform: [
                { translateX: at(0, x, x * 1.1) },
                { translateY: at(0, y, y + 120) },
                { rotate: flight.interpolate({ inputRange: [0, 1], outputRange: ['0deg', turn] }) },
              ],
            },
          ]}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  middle: { position: 'absolute', top: 80, left: '50%', pointerEvents: 'none' },
  piece: { position: 'absolute', width: 8, height: 12, borderRadius: 2 },
});

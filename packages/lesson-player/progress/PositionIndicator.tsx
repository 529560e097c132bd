import { useEffect, useState } from 'react';
import { Animated, StyleSheet, type ViewStyle } from 'react-native';

/** A ring on a bar that glides to wherever the student is. */
export const PositionIndicator = ({
  offset,
  size,
  easing,
  ...look
}: {
  offset: number;
  size: number;
  easing?: (time: number) => number;
} & Pick<ViewStyle, 'top' | 'borderWidth' | 'borderColor' | 'backgroundColor'>) => {
  const [position] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (Number.isNaN(offset)) return;
    Animated.timing(position, {
      toValue: offset,
      duration: 150,
      easing,
      useNativeDriver: false,
    }).start();
  }, [position, offset, easing]);

  return (
    <Animated.View
      style={[
        styles.ring,
        { width: size, height: size, transform: [{ translateX: position }] },
        look,
      ]}
    />
  );
};

const styles = StyleSheet.create({
  ring: { position: 'absolute', left: 0, borderRadius: 50, pointerEvents: 'none' },
});

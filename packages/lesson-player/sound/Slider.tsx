import { useState } from 'react';
import { StyleSheet } from 'react-native';
import NativeSlider from '@react-native-community/slider';

export type SliderProps = {
  /** From 0 to 1. While the student holds the thumb, changes don't pull it away. */
  value: number;
  onRelease: (value: number) => void;
  disabled?: boolean;
  accessibilityLabel?: string;
  /** Of the thumb and the way behind it. */
  color?: string;
  trackColor?: string;
};

export const Slider = ({ value, onRelease, color, trackColor, ...props }: SliderProps) => {
  const [held, setHeld] = useState<number>();
  return (
    <NativeSlider
      {...props}
      value={held ?? value}
      minimumTrackTintColor={color}
      thumbTintColor={color}
      maximumTrackTintColor={trackColor}
      onSlidingStart={setHeld}
      onSlidingComplete={(released) => {
        setHeld(undefined);
        onRelease(released);
      }}
      style={styles.slider}
    />
  );
};

const styles = StyleSheet.create({ slider: { height: 32 } });

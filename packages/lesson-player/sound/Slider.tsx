import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import NativeSlider from '@react-native-community/slider';

export type SliderProps = {
  /** From 0 to 1. While the student holds the thumb, changes don't pull it away. */
  value: number;
  onRelease: (value: number) => void;
  disabled?: boolean;
  accessibilityLabel?: string;
  /** The colour of the thumb and the way behind it. */
  color?: string;
  trackColor?: string;
};

export const Slider = ({ onRelease, color, trackColor, ...props }: SliderProps) => {
  const isHeld = useRef(false);
  return (
    <NativeSlider
      {...props}
      minimumTrackTintColor={color}
      thumbTintColor={color}
      maximumTrackTintColor={trackColor}
      onSlidingStart={() => {
        isHeld.current = true;
      }}
      // Screen readers and keys move the thumb without holding it.
      onValueChange={(value) => {
        if (!isHeld.current) onRelease(value);
      }}
      onSlidingComplete={(value) => {
        isHeld.current = false;
        onRelease(value);
      }}
      style={styles.slider}
    />
  );
};

const styles = StyleSheet.create({ slider: { height: 32 } });

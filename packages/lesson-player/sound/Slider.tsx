import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import NativeSlider from '@react-native-community/slider';

export type SliderProps = {
  /**
   * The thumb's position, from 0 to 1. While the student drags the thumb, the slider ignores changes of this
   * value.
   */
  value: number;
  onRelease: (value: number) => void;
  disabled?: boolean;
  accessibilityLabel?: string;
  /** The color of the thumb and of the track before it. */
  color?: string;
  trackColor?: string;
};

export const Slider = ({ onRelease, color, trackColor, ...props }: SliderProps) => {
  const isDragging = useRef(false);
  return (
    <NativeSlider
      {...props}
      minimumTrackTintColor={color}
      thumbTintColor={color}
      maximumTrackTintColor={trackColor}
      onSlidingStart={() => {
        isDragging.current = true;
      }}
      // Seeks at once for screen readers and keys, because they change the value without dragging the thumb.
      onValueChange={(value) => {
        if (!isDragging.current) onRelease(value);
      }}
      onSlidingComplete={(value) => {
        isDragging.current = false;
        onRelease(value);
      }}
      style={styles.slider}
    />
  );
};

const styles = StyleSheet.create({ slider: { height: 32 } });

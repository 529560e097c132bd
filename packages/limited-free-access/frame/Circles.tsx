import { StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { corner: 'left' | 'right' };

/** Two large circles in an upper corner of a blue background. */
export const Circles = ({ corner }: Props) => {
  const at = (side: number, top: number, size: number): ViewStyle => ({
    [corner]: side,
    top,
    width: size,
    height: size,
    borderRadius: size / 2,
    // Darker in the left corner, because small white text is on top of the circles there.
    backgroundColor: corner === 'left' ? 'rgba(0, 26, 92, 0.1)' : 'rgba(255, 255, 255, 0.08)',
  });
  return (
    <View aria-hidden style={styles.area}>
      <View style={[styles.disc, at(-90, -120, 300)]} />
      <View style={[styles.disc, at(-140, -40, 260)]} />
    </View>
  );
};

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  disc: { position: 'absolute' },
});

import { StyleSheet, View } from 'react-native';
import { useColors } from '../provider';

/** A large, darker circle in the background, in the style of the lessons' images. */
export const BackgroundCircle = () => {
  const { primaryDark } = useColors();
  return (
    <View aria-hidden style={styles.stage}>
      <View style={[styles.light, { backgroundColor: primaryDark }]} />
    </View>
  );
};

const styles = StyleSheet.create({
  stage: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  light: {
    width: '88%',
    maxWidth: 460,
    maxHeight: 460,
    aspectRatio: 1,
    borderRadius: 230,
    opacity: 0.16,
  },
});

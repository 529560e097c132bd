import { useStyledTheme } from '@talkvane/themes';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { UpTriangle } from '../UpTriangle';

const WIDTH = 40;
const HEIGHT = WIDTH / 2;
const MIN_TOP = 50;
/** The width of the arrow's outline. A larger triangle behind the arrow forms this outline. */
const OUTLINE_WIDTH = 1.2;

/** An arrow that points from the lessons to their unit. */
export const LessonCardListAngle = (props: { top?: number; dir?: 'left' | 'top' }) => {
  const { dark1, white } = useStyledTheme().color;
  // Places the arrow above the box or to its left. On the left, the arrow is rotated around its center, which
  // swaps its width and height.
  const position: ViewStyle =
    props.dir === 'top'
      ? { top: -HEIGHT, left: '50%', marginLeft: -WIDTH / 2 }
      : {
          top: Math.max(MIN_TOP, props.top ?? 0) - WIDTH / 2 - HEIGHT / 2,
          left: -HEIGHT / 2 - WIDTH / 2,
          transform: [{ rotate: '-90deg' }],
        };
  return (
    <View aria-hidden pointerEvents="none" style={[styles.angle, position]}>
      <UpTriangle size={HEIGHT} color={dark1} />
      <UpTriangle size={HEIGHT} color={white} style={{ bottom: -OUTLINE_WIDTH }} />
    </View>
  );
};

const styles = StyleSheet.create({
  angle: { position: 'absolute', width: WIDTH, height: HEIGHT },
});

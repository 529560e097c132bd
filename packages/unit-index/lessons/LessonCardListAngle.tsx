import { useStyledTheme } from '@talkvane/themes';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { UpTriangle } from '../UpTriangle';

const WIDTH = 40;
const HEIGHT = WIDTH / 2;
const LEAST_TOP = 50;
/** How much of the outer triangle shows as a line. */
const LINE = 1.2;

/** Points from a unit's lessons to the unit. */
export const LessonCardListAngle = (props: { top?: number; dir?: 'left' | 'top' }) => {
  const { dark1, white } = useStyledTheme().color;
  // The angle's middle lies on the box's edge; turned, it reaches as far out.
  const place: ViewStyle =
    props.dir === 'top'
      ? { top: -HEIGHT, left: '50%', marginLeft: -WIDTH / 2 }
      : {
          top: Math.max(LEAST_TOP, props.top ?? 0) - WIDTH / 2 - HEIGHT / 2,
          left: -HEIGHT / 2 - WIDTH / 2,
          transform: [{ rotate: '-90deg' }],
        };
  return (
    <View aria-hidden pointerEvents="none" style={[styles.angle, place]}>
      <UpTriangle size={HEIGHT} color={dark1} />
      <UpTriangle size={HEIGHT} color={white} style={{ bottom: -LINE }} />
    </View>
  );
};

const styles = StyleSheet.create({
  angle: { position: 'absolute', width: WIDTH, height: HEIGHT },
});

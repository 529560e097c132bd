import type { LinearGradientProps } from 'expo-linear-gradient';
import { View, type ViewStyle } from 'react-native';

export type { LinearGradientProps };

type Point = LinearGradientProps['start'];
const placeOf = (point: Point, otherwise: [number, number]) =>
  Array.isArray(point) ? point : point ? [point.x, point.y] : otherwise;

/** "to bottom", "to right" and so on. */
const directionOf = (start: Point, end: Point) => {
  const [fromX, fromY] = placeOf(start, [0.5, 0]);
  const [toX, toY] = placeOf(end, [0.5, 1]);
  const vertical = ['top', '', 'bottom'][Math.sign(toY - fromY) + 1];
  const horizontal = ['left', '', 'right'][Math.sign(toX - fromX) + 1];
  return `to ${[vertical, horizontal].filter(Boolean).join(' ') || 'bottom'}`;
};

/**
 * The browser's own gradient. The package measures the view to find the angle, so that each one
 * stands on its side for a moment whenever its screen shows again.
 */
export const LinearGradient = ({
  colors,
  locations,
  start,
  end,
  dither,
  style,
  ...view
}: LinearGradientProps) => {
  const stops = colors.map((color, index) =>
    locations ? `${String(color)} ${locations[index] * 100}%` : String(color),
  );
  const backgroundImage = `linear-gradient(${directionOf(start, end)}, ${stops.join(', ')})`;
  return <View {...view} style={[style, { backgroundImage } as ViewStyle]} />;
};

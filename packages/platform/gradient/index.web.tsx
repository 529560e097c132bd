import { View, type ViewStyle } from 'react-native';
import type { LinearGradientProps } from './contract';

export type { LinearGradientProps };

/**
 * A CSS gradient instead of the package that phones use. The package measures the view first, so its gradient
 * would be rotated for a moment whenever a screen reappears.
 */
export const LinearGradient = ({
  colors,
  locations,
  isHorizontal,
  style,
  ...view
}: LinearGradientProps) => {
  const stops = colors.map((color, index) =>
    locations ? `${String(color)} ${locations[index] * 100}%` : String(color),
  );
  const backgroundImage = `linear-gradient(to ${isHorizontal ? 'right' : 'bottom'}, ${stops.join(', ')})`;
  return <View {...view} style={[style, { backgroundImage } as ViewStyle]} />;
};

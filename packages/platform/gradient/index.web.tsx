import { View, type ViewStyle } from 'react-native';
import type { LinearGradientProps } from './contract';

export type { LinearGradientProps };

/**
 * The browser's own gradient. The package measures the view to find the angle, so that each one
 * stands on its side for a moment whenever its screen shows again.
 */
export const LinearGradient = ({
  colors,
  locations,
  isAcross,
  style,
  ...view
}: LinearGradientProps) => {
  const stops = colors.map((color, index) =>
    locations ? `${String(color)} ${locations[index] * 100}%` : String(color),
  );
  const backgroundImage = `linear-gradient(to ${isAcross ? 'right' : 'bottom'}, ${stops.join(', ')})`;
  return <View {...view} style={[style, { backgroundImage } as ViewStyle]} />;
};

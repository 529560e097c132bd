import type { PropsWithChildren } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useColors, type ColorName } from '../provider';

/** A view with a background color of the palette, by default the brand color. */
export const ThemedView = ({
  type = 'primary',
  style,
  children,
}: PropsWithChildren<{ type?: ColorName; style?: StyleProp<ViewStyle> }>) => {
  const colors = useColors();
  return <View style={[{ backgroundColor: colors[type] }, style]}>{children}</View>;
};

import type { PropsWithChildren } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useColors, type ColorName } from '../provider';

/** A view on a colour of the palette: the brand's, unless told otherwise. */
export const ThemedView = ({
  type = 'primary',
  style,
  children,
}: PropsWithChildren<{ type?: ColorName; style?: StyleProp<ViewStyle> }>) => {
  const colors = useColors();
  return <View style={[{ backgroundColor: colors[type] }, style]}>{children}</View>;
};

import { Text, type TextProps } from 'react-native';
import { primaryFontFamily } from '@talkvane/themes';
import { useColors, type ColorName } from './palette';

export type ThemedTextProps = TextProps & { type?: ColorName };

export const ThemedText = ({ type = 'onBackground', style, ...rest }: ThemedTextProps) => {
  const colors = useColors();
  return <Text {...rest} style={[primaryFontFamily.regular, { color: colors[type] }, style]} />;
};

import { Text, type ColorValue, type TextProps } from 'react-native';
import { textStyles, useStyledTheme } from '@talkvane/themes';

export type HeadingProps = TextProps & {
  level: 'display' | 'title' | 'section';
  color?: ColorValue;
};

/** What a page or a part of it is called. */
export const Heading = ({ level, color, style, ...rest }: HeadingProps) => {
  const theme = useStyledTheme();
  return (
    <Text
      accessibilityRole="header"
      aria-level={level === 'section' ? 2 : 1}
      {...rest}
      style={[textStyles[level], { color: color ?? theme.color.dark1 }, style]}
    />
  );
};

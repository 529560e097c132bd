import { useTextLanguageProps } from '@talkvane/components';
import { textStyles } from '@talkvane/themes';
import { Text, type TextProps } from 'react-native';
import { useColors, type ColorName } from './palette';

type Props = TextProps & { type?: ColorName };

/** A text in a color of the palette. */
export const ThemedText = ({ type = 'onBackground', style, ...rest }: Props) => (
  <Text
    {...useTextLanguageProps(rest.children)}
    {...rest}
    style={[textStyles.small, { color: useColors()[type] }, style]}
  />
);

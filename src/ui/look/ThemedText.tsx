import { useSpokenText } from '@talkvane/components';
import { textStyles } from '@talkvane/themes';
import { Text, type TextProps } from 'react-native';
import { useColors, type ColorName } from './palette';

type Props = TextProps & { type?: ColorName };

/** A text in a colour that the palette names. */
export const ThemedText = ({ type = 'onBackground', style, ...rest }: Props) => (
  <Text
    {...useSpokenText(rest.children)}
    {...rest}
    style={[textStyles.small, { color: useColors()[type] }, style]}
  />
);

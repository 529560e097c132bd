import { Text, type ColorValue, type TextProps } from 'react-native';
import { centeredText, textStyles, useStyledTheme } from '@talkvane/themes';
import { applyUppercase } from './uppercase';
import { useTextLanguageProps } from './language-props';

export type BodyTextProps = TextProps & {
  /** The text's style, such as `row` for a list item. For titles, use `Heading`. */
  size?: keyof typeof textStyles;
  color?: ColorValue;
  bold?: boolean;
  centered?: boolean;
  /** The text's language, if it isn't the student's. Screen readers need it for the pronunciation. */
  lang?: string;
};

/** Any text that isn't a heading. */
export const BodyText = ({
  size = 'body',
  color,
  bold,
  centered,
  style,
  ...rest
}: BodyTextProps) => {
  const theme = useStyledTheme();
  const languageProps = useTextLanguageProps(rest.children);
  return (
    <Text
      {...languageProps}
      {...rest}
      style={[
        textStyles[size],
        { color: color ?? theme.color.dark1 },
        bold && { fontWeight: 'bold' },
        centered && centeredText,
        style,
      ]}
    >
      {applyUppercase(rest.children, style, rest.lang)}
    </Text>
  );
};

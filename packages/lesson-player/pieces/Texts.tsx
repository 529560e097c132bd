import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import {
  useColors,
  useFont,
  type ColorName,
  type FontFamilyName,
  type FontStyleName,
} from '../provider';
import { useTextLanguageProps } from '@talkvane/components';
import { Html, Markdown } from './Html';
import { mediaQueryValues, type SizeName } from './sizes';

export type ThemedTextProps = {
  type?: ColorName;
  fontType?: FontFamilyName;
  fontSize?: SizeName;
  isMarkdown?: boolean;
  /** Whether the text is HTML, not Markdown. Only has an effect together with `isMarkdown`. */
  isHtml?: boolean;
  children?: TextProps['children'];
  style?: StyleProp<TextStyle>;
};

/** A text in one of the player's named sizes. Also renders Markdown and HTML. */
export const ThemedText = ({
  type = 'gray',
  fontType = 'primary',
  fontSize = 'small',
  isMarkdown = false,
  isHtml = false,
  children,
  style,
}: ThemedTextProps) => {
  const languageProps = useTextLanguageProps(children);
  const colors = useColors();
  const fonts = useFont();
  const size = ({ ...mediaQueryValues() } as Record<string, number | undefined>)[fontSize] ?? 16;
  const font = fontType === 'primary' ? fonts.primary : fonts.secondary;
  const own: TextStyle = {
    color: colors[type],
    ...font.regular,
    fontSize: size,
    lineHeight: size + 2,
  };
  if (!isMarkdown || typeof children !== 'string') {
    return (
      <Text {...languageProps} style={[own, style]}>
        {children}
      </Text>
    );
  }
  const Markup = isHtml ? Html : Markdown;
  return (
    <Markup style={{ ...own, paddingVertical: 0, ...StyleSheet.flatten(style) }}>{children}</Markup>
  );
};

type TextStyleProps = {
  type?: ColorName;
  fontType?: FontFamilyName;
  fontWeightStyle?: FontStyleName;
  fontSize?: number;
};

/** Unknown colors and fonts fall back to gray and the regular font. */
const useTextStyle = ({
  type = 'gray',
  fontType = 'primary',
  fontWeightStyle = 'regular',
  fontSize = 16,
}: TextStyleProps): TextStyle => {
  const colors = useColors();
  const fonts = useFont();
  const font = fonts[fontType]?.[fontWeightStyle] ?? fonts.primary.regular;
  return { color: colors[type] ?? colors.gray, ...font, fontSize };
};

export type ThemedText2Props = TextProps & TextStyleProps;

/** Plain text in any size and font. */
export const ThemedText2 = ({
  type,
  fontType,
  fontWeightStyle,
  fontSize,
  style,
  ...props
}: ThemedText2Props) => {
  const languageProps = useTextLanguageProps(props.children);
  const textStyle = useTextStyle({ type, fontType, fontWeightStyle, fontSize });
  return <Text {...languageProps} {...props} style={[textStyle, style]} />;
};

export type ThemedHTMLProps = TextStyleProps & { children?: string; style?: StyleProp<TextStyle> };

/** HTML from the lesson's content in any size and font. */
export const ThemedHTML = ({ children = '', style, ...styleProps }: ThemedHTMLProps) => (
  <Html style={{ ...useTextStyle(styleProps), ...StyleSheet.flatten(style) }}>{children}</Html>
);

import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import {
  useColors,
  useFont,
  type ColorName,
  type FontFamilyName,
  type FontStyleName,
} from '../provider';
import { Html } from './Html';

export type ThemedHTMLProps = {
  /** An HTML text. */
  children?: string;
  type?: ColorName;
  fontType?: FontFamilyName;
  fontWeightStyle?: FontStyleName;
  fontSize?: number;
  style?: StyleProp<TextStyle>;
};

/** An editor's text in any size and face. */
export const ThemedHTML = ({
  children = '',
  type = 'gray',
  fontType = 'primary',
  fontWeightStyle = 'regular',
  fontSize = 16,
  style,
}: ThemedHTMLProps) => {
  const colors = useColors();
  const fonts = useFont();
  const font = fonts[fontType]?.[fontWeightStyle] ?? fonts.primary.regular;
  return (
    <Html
      style={{
        color: colors[type] ?? colors.gray,
        ...font,
        fontSize,
        ...StyleSheet.flatten(style),
      }}
    >
      {children}
    </Html>
  );
};

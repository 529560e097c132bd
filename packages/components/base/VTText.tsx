import { Text, type ColorValue, type TextProps, type TextStyle } from 'react-native';
import {
  centeredText,
  primaryFontFamily,
  useStyledTheme,
  useVTTextFontSize,
  type FontFamily,
  type FontSizeName,
  type FontType,
} from '@talkvane/themes';
import { applyUppercase } from './uppercase';
import { useTextLanguageProps } from './language-props';

export type VTTextProps = TextProps & {
  fontType?: FontType;
  fontSize?: number | FontSizeName;
  color?: ColorValue;
  fontFamily?: FontFamily;
  lineHeight?: number;
  textAlign?: TextStyle['textAlign'];
};

export const VTText = ({
  fontType = 'regular',
  fontSize = 14,
  color,
  fontFamily = primaryFontFamily,
  lineHeight,
  textAlign,
  style,
  ...rest
}: VTTextProps) => {
  const theme = useStyledTheme();
  const languageProps = useTextLanguageProps(rest.children);
  const { getFontSize } = useVTTextFontSize();
  const size = typeof fontSize === 'number' ? fontSize : getFontSize(fontSize);
  return (
    <Text
      {...languageProps}
      {...rest}
      style={[
        {
          fontSize: size,
          lineHeight: lineHeight || size * 1.5,
          color: color || theme.color.dark1,
          textAlign: textAlign || 'left',
        },
        textAlign === 'center' && centeredText,
        fontFamily[fontType],
        style,
      ]}
    >
      {applyUppercase(rest.children, style)}
    </Text>
  );
};

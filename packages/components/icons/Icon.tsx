import type { ColorValue, StyleProp, TextStyle } from 'react-native';
import { FreeIcon } from './FreeIcon';
import { isGlyphName } from './glyphs';
import { FontAwesomePro, FontAwesomeProLight, FontAwesomeProSolid } from './icon-sets';

export type IconProps = {
  /** The icon's name in kebab case, such as "chevron-right". */
  name: string;
  size?: number;
  color?: ColorValue;
  style?: StyleProp<TextStyle>;
  type?: 'regular' | 'solid' | 'light' | 'brand';
};

const iconFonts = {
  regular: FontAwesomePro,
  solid: FontAwesomeProSolid,
  light: FontAwesomeProLight,
};

/** Renders an icon from the app's own icon fonts, or from Font Awesome Free if they don't have it. */
export const Icon = ({ name, size, color, style, type = 'regular' }: IconProps) => {
  const glyphName = name.replace(/-(.)/g, (_, letter: string) => letter.toUpperCase());
  // Hides the icon from screen readers, which would read out its meaningless character code.
  const iconProps = { size, color: color as string, style, 'aria-hidden': true };
  if (type !== 'brand' && isGlyphName(glyphName)) {
    const IconFont = iconFonts[type] ?? FontAwesomePro;
    return <IconFont name={glyphName} {...iconProps} />;
  }
  return <FreeIcon name={name} solid={type === 'solid'} brand={type === 'brand'} {...iconProps} />;
};

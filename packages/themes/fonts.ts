import { Platform, type TextStyle } from 'react-native';
import './font-faces';

const family = (name: string) => {
  // Browsers show the system font until the app's font has loaded.
  const fontFamily = Platform.OS === 'web' ? `${name}, system-ui, sans-serif` : name;
  const face = (
    fontWeight: TextStyle['fontWeight'],
    fontStyle: TextStyle['fontStyle'],
  ): TextStyle => ({ fontFamily, fontWeight, fontStyle });
  return {
    thin: face('300', 'normal'),
    light: face('300', 'normal'),
    lightItalic: face('300', 'italic'),
    regular: face('400', 'normal'),
    italic: face('400', 'italic'),
    medium: face('500', 'normal'),
    mediumItalic: face('500', 'italic'),
    semiBold: face('600', 'normal'),
    bold: face('700', 'normal'),
  };
};

export type FontFamily = ReturnType<typeof family>;
export type FontType = keyof FontFamily;

/** The font for longer texts. */
export const primaryFontFamily = family('Figtree');

const { lightItalic, italic, mediumItalic } = primaryFontFamily;
/** The font for titles, buttons and short labels. Has no italics, so it uses those of the primary font. */
export const secondaryFontFamily = { ...family('Gabarito'), lightItalic, italic, mediumItalic };

import type { TextStyle } from 'react-native';

const face = (fontWeight: TextStyle['fontWeight'], fontStyle?: 'italic'): TextStyle => ({
  fontFamily: 'System',
  fontWeight,
  ...(fontStyle && { fontStyle }),
});

export const Fonts = {
  primary: {
    regular: face('500'),
    italic: face('400', 'italic'),
    light: face('300'),
    lightItalic: face('300', 'italic'),
    bold: face('700'),
    boldItalic: face('800', 'italic'),
  },
  secondary: {
    regular: face('400'),
    italic: face('400', 'italic'),
    light: face('300'),
    lightItalic: face('300', 'italic'),
    bold: face('800'),
    boldItalic: face('800', 'italic'),
  },
};

export type FontsType = typeof Fonts;
export type FontFamilyName = keyof FontsType;
export type FontStyleName = keyof FontsType[FontFamilyName];

import { useTheme, type MD2Theme } from 'react-native-paper';
import { blueColors, lightColors, type StyledColors } from './colors';
import { primaryFontFamily, secondaryFontFamily, type FontFamily } from './fonts';

export type StyledTheme = { color: StyledColors; font: FontFamily; secondaryFont: FontFamily };

const styled = (color: StyledColors): StyledTheme => ({
  color,
  font: primaryFontFamily,
  secondaryFont: secondaryFontFamily,
});

export const styledTheme = styled(lightColors);
export const blueTheme = styled(blueColors);

const paperColors = (color: StyledColors) => ({
  ...color,
  surface: color.background,
  /** The text on a filled button. It must be readable on `primary`, not on the page's background. */
  onSurface: '#FFFFFF',
  placeholder: '#5F687C',
  disabled: '#6B7488',
  backdrop: 'rgba(16, 23, 53, 0.55)',
  notification: color.accent,
  toastSuccessText: '#0F5132',
  toastSuccessBackground: '#D1E7DD',
  toastSuccessBorder: '#BADBCC',
  toastWarningText: '#664D03',
  toastWarningBackground: '#FFF3CD',
  toastWarningBorder: '#FFECB5',
});

export type PaperColors = MD2Theme['colors'] & ReturnType<typeof paperColors>;
export type PaperTheme = Omit<MD2Theme, 'colors'> & { colors: PaperColors };

const { regular, medium, light, thin } = primaryFontFamily;
const fonts = { regular, medium, light, thin } as MD2Theme['fonts'];

// Doesn't extend React Native Paper's default theme, because creating that theme would slow down app start.
export const VtDefaultTheme: PaperTheme = {
  dark: false,
  roundness: 4,
  version: 2,
  isV3: false,
  fonts,
  animation: { scale: 1 },
  colors: { ...paperColors(lightColors), tooltip: 'rgba(28, 27, 31, 1)' },
};
export const VtBlueTheme: PaperTheme = {
  ...VtDefaultTheme,
  colors: {
    ...paperColors(blueColors),
    onSurface: lightColors.dark0,
    tooltip: lightColors.dark0,
  },
};
export const VtDarkTheme: PaperTheme = {
  ...VtDefaultTheme,
  dark: true,
  mode: 'adaptive',
  colors: {
    ...paperColors({
      ...lightColors,
      primary: '#5CA6F7',
      lightPrimary: '#12294A',
      background: '#101735',
      border: '#39435F',
      text: '#FFFFFF',
      dark1: '#FFFFFF',
      dark2: '#D5DCE8',
      dark3: '#AEB8CC',
      light1: '#28314D',
    }),
    tooltip: 'rgba(230, 225, 229, 1)',
  },
};

/** Returns React Native Paper's current theme, with the app's own colors in its type. */
export const usePaperTheme = () => useTheme<PaperTheme>();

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

const toolkitColors = (color: StyledColors) => ({
  ...color,
  surface: color.background,
  /** Writing on a filled button, so it follows `primary` and not the page. */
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

export type ToolkitColors = MD2Theme['colors'] & ReturnType<typeof toolkitColors>;
export type ToolkitTheme = Omit<MD2Theme, 'colors'> & { colors: ToolkitColors };

const { regular, medium, light, thin } = primaryFontFamily;
const fonts = { regular, medium, light, thin } as MD2Theme['fonts'];

// Whole by itself: a start would take longer if the toolkit worked out the themes that it brings along.
export const VtDefaultTheme: ToolkitTheme = {
  dark: false,
  roundness: 4,
  version: 2,
  isV3: false,
  fonts,
  animation: { scale: 1 },
  colors: { ...toolkitColors(lightColors), tooltip: 'rgba(28, 27, 31, 1)' },
};
export const VtBlueTheme: ToolkitTheme = {
  ...VtDefaultTheme,
  colors: {
    ...toolkitColors(blueColors),
    onSurface: lightColors.dark0,
    tooltip: lightColors.dark0,
  },
};
export const VtDarkTheme: ToolkitTheme = {
  ...VtDefaultTheme,
  dark: true,
  mode: 'adaptive',
  colors: {
    ...toolkitColors({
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

/** The toolkit's theme in force, with the school's own colours in its type. */
export const useToolkitTheme = () => useTheme<ToolkitTheme>();

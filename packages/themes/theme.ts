import { MD2DarkTheme, MD2LightTheme, useTheme, type MD2Theme } from 'react-native-paper';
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

const toolkit = (base: MD2Theme, color: StyledColors): ToolkitTheme => ({
  ...base,
  fonts,
  colors: { ...base.colors, ...toolkitColors(color) },
});

export const VtDefaultTheme = toolkit(MD2LightTheme, lightColors);
export const VtBlueTheme: ToolkitTheme = {
  ...VtDefaultTheme,
  colors: {
    ...toolkitColors(blueColors),
    onSurface: lightColors.dark0,
    tooltip: lightColors.dark0,
  },
};
export const VtDarkTheme = toolkit(MD2DarkTheme, {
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
});

/** The toolkit's theme in force, with the school's own colours in its type. */
export const useToolkitTheme = () => useTheme<ToolkitTheme>();

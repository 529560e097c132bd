export { rgba, vtChartColors, type StyledColors } from './colors';
export { primaryFontFamily, secondaryFontFamily, type FontFamily, type FontType } from './fonts';
export {
  PAGE_WIDTH,
  corner,
  fieldText,
  motion,
  pageColumn,
  shadow,
  space,
  textOfSize,
  textStyles,
} from './scales';
export { Orientation, SizeBreakpoint, useDimension, useOrientation } from './screen';
export { css, styled } from './styled';
export * from './styles';
export {
  blueTheme,
  styledTheme,
  useToolkitTheme,
  VtBlueTheme,
  VtDarkTheme,
  VtDefaultTheme,
  type StyledTheme,
  type ToolkitColors,
  type ToolkitTheme,
} from './theme';
export { ThemeProvider, useStyledTheme } from './ThemeProvider';
export { useHover } from './useHover';
export { glide, useMoving, useReducedMotion, useRounds } from './moving';
export { useLoadSound } from './useLoadSound';
export { useScroll } from './useScroll';
export { useSimpleSound } from './useSimpleSound';
export { mouse } from './mouse';

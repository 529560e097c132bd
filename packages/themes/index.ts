export { rgba, vtChartColors, type StyledColors } from './colors';
export { primaryFontFamily, secondaryFontFamily, type FontFamily, type FontType } from './fonts';
export {
  PAGE_WIDTH,
  fieldText,
  motion,
  pageColumn,
  radii,
  shadow,
  space,
  textOfSize,
  textStyles,
} from './scales';
export { LOW_WINDOW, Orientation, SizeBreakpoint, useDimension, useOrientation } from './screen';
export { css, styled } from './styled';
export * from './styles';
export {
  blueTheme,
  styledTheme,
  usePaperTheme,
  VtBlueTheme,
  VtDarkTheme,
  VtDefaultTheme,
  type PaperColors,
  type PaperTheme,
  type StyledTheme,
} from './theme';
export { ThemeProvider, useStyledTheme } from './ThemeProvider';
export { useHover } from './useHover';
export { animateTo, useAnimatedLoop, useAnimatedTo, useReducedMotion } from './animation';
export { useLoadSound } from './useLoadSound';
export { useScroll } from './useScroll';
export { useSimpleSound } from './useSimpleSound';
export { hoverEffects } from './hover-effects';

import { useWindowDimensions } from 'react-native';

export enum SizeBreakpoint {
  XS = 0,
  SM = 576,
  MD = 768,
  LG = 992,
  XL = 1200,
  XXL = 1400,
}

/** The browser's window on most laptops is lower than this. */
export const LOW_WINDOW = 800;

export enum Orientation {
  PORTRAIT = 'PORTRAIT',
  LANDSCAPE = 'LANDSCAPE',
}

/** Classifies the window by its width. `isMediumSize` is also true for smaller windows. */
export const useDimension = () => {
  const { width } = useWindowDimensions();
  return {
    isMobile: width <= SizeBreakpoint.SM,
    isTablet: width > SizeBreakpoint.SM && width <= SizeBreakpoint.LG,
    isDesktop: width > SizeBreakpoint.LG,
    isMediumSize: width <= SizeBreakpoint.MD,
    isLargeScreen: width > SizeBreakpoint.MD,
  };
};

export const useOrientation = () => {
  const { width, height } = useWindowDimensions();
  return { orientation: width > height ? Orientation.LANDSCAPE : Orientation.PORTRAIT };
};

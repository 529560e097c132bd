import { Dimensions } from 'react-native';
import { SizeBreakpoint } from '@talkvane/themes';

export { SizeBreakpoint };

const small = {
  extraSmall: 12,
  small: 16,
  medium: 24,
  large: 32,
  extraLarge: 40,
  extraSmallImage: 90,
  smallImage: 150,
  mediumImage: 200,
  largeImage: 250,
  extraLargeImage: 267,
  video: 235,
};

const big: typeof small = {
  extraSmall: 16,
  small: 24,
  medium: 32,
  large: 40,
  extraLarge: 48,
  extraSmallImage: 154,
  smallImage: 257,
  mediumImage: 264,
  largeImage: 314,
  extraLargeImage: 545,
  video: 480,
};

export type SizeName = 'extraSmall' | 'small' | 'medium' | 'large' | 'extraLarge';

const windowWidth = () => Dimensions.get('window').width;

export const isBigScreen = () => windowWidth() > SizeBreakpoint.MD;

/** Whether the window is at least this wide. */
export const breakpoint = (width: number) => windowWidth() >= width;

/** Spacing, text sizes and image sizes for the current window width. */
export const mediaQueryValues = () => (isBigScreen() ? big : small);

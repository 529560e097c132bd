import { Dimensions } from 'react-native';
import { isWebPlatform, LOW_WINDOW, SizeBreakpoint } from '@talkvane/themes';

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

/**
 * The window's height. In browsers, `Dimensions` leaves out the part behind an on-screen keyboard. Images would then
 * shrink when the student taps a text field, and the field would move away.
 */
export const windowHeight = () =>
  isWebPlatform ? document.documentElement.clientHeight : Dimensions.get('window').height;

export const isBigScreen = () => windowWidth() > SizeBreakpoint.MD;

/** Whether the window is at least this wide. */
export const breakpoint = (width: number) => windowWidth() >= width;

/** Spacing, text sizes and image sizes for the current window width. */
export const mediaQueryValues = () => (isBigScreen() ? big : small);

/** Whether the window is wide but low, as on most laptops. */
export const isLowWindow = () => isBigScreen() && windowHeight() < LOW_WINDOW;

export type ImageSize = 'smallImage' | 'largeImage' | 'extraLargeImage';

/**
 * The height of an image above a question. In low windows, a large image would push the answers or the text field out
 * of view.
 */
export const imageHeight = (size: ImageSize) =>
  Math.min((isLowWindow() ? small : mediaQueryValues())[size], windowHeight() / 2);

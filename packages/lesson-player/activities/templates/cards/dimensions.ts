import { useWindowDimensions } from 'react-native';
import { isWebPlatform, SizeBreakpoint } from '@talkvane/themes';

export type CarouselDimensions = {
  containerWidth: number;
  cardWidth: number;
  cardHeight: number;
  /** The space between two cards. */
  cardGap: number;
};

const SIDE_ROOM = 48;
/** The height of a card's picture, relative to its width. */
export const PICTURE_SHARE = 0.625;

/** Narrow windows show one card and the edges of its neighbors, wide windows show several cards. */
export const carouselDimensions = (
  windowWidth: number,
  preferredWidth: number,
  isWeb: boolean,
  fontScale = 1,
): CarouselDimensions => {
  const containerWidth = Math.floor(windowWidth);
  const isNarrow = containerWidth < SizeBreakpoint.MD;
  const cardWidth = isNarrow ? containerWidth - SIDE_ROOM : preferredWidth;
  const gap = containerWidth < cardWidth * 5 ? cardWidth / 5 : cardWidth / 2;
  return {
    containerWidth,
    cardWidth,
    // Half of the card is its picture. The other half grows with the font size.
    cardHeight: cardWidth * ((isWeb ? 1.3 : 1.25) + PICTURE_SHARE * (fontScale - 1)),
    cardGap: isNarrow ? 0 : gap,
  };
};

/** The space beside the cards for the arrow buttons in browsers. Narrow windows have them below the cards. */
export const sideMargin = ({ containerWidth }: CarouselDimensions, isWeb: boolean) =>
  isWeb && containerWidth >= SizeBreakpoint.MD ? 170 : 0;

/** The space before the first card and after the last, so that each can stand in the middle. */
export const endSpace = (dimensions: CarouselDimensions, isWeb: boolean) =>
  (dimensions.containerWidth - dimensions.cardWidth - 2 * sideMargin(dimensions, isWeb)) / 2;

export const useTabActivityCarouselDimensions = (preferredWidth: number) => {
  const { width, fontScale } = useWindowDimensions();
  return carouselDimensions(width, preferredWidth, isWebPlatform, fontScale);
};

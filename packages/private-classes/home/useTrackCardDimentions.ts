import { useDimension } from '@talkvane/themes';

export const useTrackCardDimentions = () => {
  const { isMobile } = useDimension();
  return isMobile
    ? { cardWidth: 300, cardGap: 16, carouselArrowWidth: 16, cardPadding: 16 }
    : { cardWidth: 300, cardGap: 24, carouselArrowWidth: 42, cardPadding: 0 };
};

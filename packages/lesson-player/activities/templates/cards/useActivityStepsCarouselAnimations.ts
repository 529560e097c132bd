import type { Animated } from 'react-native';
import { isWebPlatform } from '@talkvane/themes';

/** Returns styles that emphasize the card in the middle of the carousel. They change while the list scrolls. */
export const useActivityStepsCarouselAnimations = (
  cardWidth: number,
  cardGap: number,
  scrollX: Animated.Value,
) => ({
  getAnimations: (index: number, isComplete: boolean) => {
    const inputRange = [
      (index - 1) * cardWidth + index * cardGap,
      index * (cardWidth + cardGap),
      (index + 1) * cardWidth + index * cardGap,
    ];
    const through = (beside: number, middle: number) =>
      scrollX.interpolate({ inputRange, outputRange: [beside, middle, beside] });
    return {
      opacity: isComplete ? 1 : through(0.5, 1),
      transform: isWebPlatform ? [{ translateY: through(50, 0) }] : [{ scale: through(0.9, 1) }],
    };
  },
});

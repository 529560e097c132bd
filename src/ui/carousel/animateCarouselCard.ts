import { LayoutAnimation } from 'react-native';

/** Animates cards to their new positions. Call this just before a carousel's cards change. */
export const animateCarouselCard = () =>
  LayoutAnimation.configureNext({
    duration: 400,
    update: { type: LayoutAnimation.Types.easeInEaseOut, delay: 100, springDamping: 0.7 },
  });

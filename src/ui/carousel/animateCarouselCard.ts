import { LayoutAnimation } from 'react-native';

/** Animates cards to their new positions. Must be called just before a carousel's list changes. */
export const animateCarouselCard = () =>
  LayoutAnimation.configureNext({
    duration: 400,
    update: { type: LayoutAnimation.Types.easeInEaseOut, delay: 100, springDamping: 0.7 },
  });

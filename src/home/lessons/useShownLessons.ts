import { uniqueList } from '@talkvane/utils';
import { useState } from 'react';
import { useLessons } from '../../lessons/useLessons';
import { animateCarouselCard } from '../../ui/carousel/animateCarouselCard';

/** The lessons as a carousel has them, each once; nothing until they came for the first time. */
export const useShownLessons = () => {
  const { lessons } = useLessons();
  const [shown, setShown] = useState({ from: lessons, list: uniqueList(lessons, 'id') });
  if (lessons && lessons !== shown.from) {
    if (shown.list) animateCarouselCard();
    setShown({ from: lessons, list: uniqueList(lessons, 'id') });
  }
  return shown.list;
};

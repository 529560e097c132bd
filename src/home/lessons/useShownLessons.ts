import { uniqueList } from '@talkvane/utils';
import { useInsertionEffect, useMemo, useState } from 'react';
import { useLessons } from '../../lessons/useLessons';
import { animateCarouselCard } from '../../ui/carousel/animateCarouselCard';

/** The lessons as a carousel has them, each once; nothing until they came for the first time. */
export const useShownLessons = () => {
  const { lessons } = useLessons();
  const [latest, setLatest] = useState(lessons);
  if (lessons && lessons !== latest) setLatest(lessons);
  const shown = useMemo(() => uniqueList(latest, 'id'), [latest]);
  // The last moment before the cards get their new places.
  useInsertionEffect(() => {
    if (shown) animateCarouselCard();
  }, [shown]);
  return shown;
};

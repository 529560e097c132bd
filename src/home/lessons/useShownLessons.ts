import { uniqueList } from '@talkvane/utils';
import { useInsertionEffect, useMemo, useState } from 'react';
import { useLessons } from '../../lessons/useLessons';
import { animateCarouselCard } from '../../ui/carousel/animateCarouselCard';

/** The lessons for a carousel, without duplicates. Keeps the last list during a refetch. */
export const useShownLessons = () => {
  const { lessons } = useLessons();
  const [latest, setLatest] = useState(lessons);
  if (lessons && lessons !== latest) setLatest(lessons);
  const shown = useMemo(() => uniqueList(latest, 'id'), [latest]);
  // Runs before the layout changes, because `LayoutAnimation` has to be configured by then.
  useInsertionEffect(() => {
    if (shown) animateCarouselCard();
  }, [shown]);
  return shown;
};

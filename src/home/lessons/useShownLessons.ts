import { uniqueList } from '@talkvane/utils';
import { useInsertionEffect, useMemo, useState } from 'react';
import { useLessons } from '../../lessons/useLessons';
import { animateCarouselCard } from '../../ui/carousel/animateCarouselCard';

/** The lessons for a carousel, without duplicates. During a refetch, the previous lessons stay. */
export const useShownLessons = () => {
  const { lessons } = useLessons();
  const [latest, setLatest] = useState(lessons);
  if (lessons && lessons !== latest) setLatest(lessons);
  const shown = useMemo(() => uniqueList(latest, 'id'), [latest]);
  // An insertion effect, because `LayoutAnimation` must be configured before the layout changes.
  useInsertionEffect(() => {
    if (shown) animateCarouselCard();
  }, [shown]);
  return shown;
};

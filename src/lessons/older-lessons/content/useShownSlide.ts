import { useEffect, useEffectEvent } from 'react';
import type { SlideProps } from '../lesson';

/** A slide that asks nothing is done as soon as it is seen. */
export const useShownSlide = ({ slide, completeSlide }: SlideProps) => {
  const complete = useEffectEvent(() => completeSlide(true));
  useEffect(() => {
    complete();
  }, [slide]);
};

import { useEffect, useEffectEvent } from 'react';
import type { SlideProps } from '../lesson';

/** Completes a slide without a question as soon as it is shown. */
export const useCompleteWhenShown = ({ slide, completeSlide }: SlideProps) => {
  const complete = useEffectEvent(() => completeSlide(true));
  useEffect(() => {
    complete();
  }, [slide]);
};

import { BodyText } from '../../../ui';
import type { SlideProps } from '../lesson';
import { ShortPage } from '../SlidePage';
import { useCompleteWhenShown } from './useCompleteWhenShown';

/** Lets the student continue past a slide type that this version of the app doesn't know. */
export const NotFoundSlide = (props: SlideProps) => {
  useCompleteWhenShown(props);
  return (
    <ShortPage>
      <BodyText centered>It looks like the activity is not yet implemented.</BodyText>
    </ShortPage>
  );
};

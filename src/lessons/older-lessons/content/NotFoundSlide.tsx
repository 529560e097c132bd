import { BodyText } from '../../../ui';
import type { SlideProps } from '../lesson';
import { ShortPage } from '../SlidePage';
import { useShownSlide } from './useShownSlide';

/** Lets the student go on past a kind of slide that this version of the app doesn't know. */
export const NotFoundSlide = (props: SlideProps) => {
  useShownSlide(props);
  return (
    <ShortPage>
      <BodyText centred>It looks like the activity is not yet implemented.</BodyText>
    </ShortPage>
  );
};

import { LessonIndex, type LessonIndexProps } from '../navigation/LessonIndex';
import { useLessonContext } from '../provider';
import { useActivityContext } from '../state';

/** A drawer that lists the current lesson's slides. */
export const ActivityIndex = (
  props: Pick<LessonIndexProps, 'title' | 'subtitle' | 'isFullScreen'>,
) => {
  const { slides, completions, currentIndex, goToActivityWithIndex } = useActivityContext();
  const { indexVisible, hideIndex } = useLessonContext();
  return (
    <LessonIndex
      {...props}
      slides={slides}
      slideNumber={currentIndex}
      completionList={completions}
      isVisible={indexVisible}
      changeSlide={(index) => {
        hideIndex();
        goToActivityWithIndex(index);
      }}
    />
  );
};

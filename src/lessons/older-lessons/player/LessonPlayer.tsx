import { useEffect, useEffectEvent, useState } from 'react';
import type { SlideLesson } from '../lesson';
import { LessonContent } from './LessonContent';
import { continueFrom, jumpTo, startAt } from './lesson-position';
import { SlideListHeader } from './SlideListHeader';

type LessonPlayerProps = {
  lesson?: SlideLesson | null;
  /** Key under which the bookmark is stored. */
  courseId?: string | number;
  bookmarkSlide: (courseId: string | number, slideIndex: number) => Promise<unknown>;
  /** Index of the first slide to show; `null` until it is known. */
  bookmark?: number | null;
  loading?: boolean;
  /** Called when the student leaves the last slide. */
  setComplete: (done: boolean) => void;
  /** Hides the player's header. Set on the staff's test screen, which has its own header. */
  isHelper?: boolean;
};

/** Plays a lesson of the older format, slide by slide. */
export const LessonPlayer = ({
  lesson = null,
  courseId,
  bookmarkSlide,
  bookmark = null,
  loading = false,
  setComplete,
  isHelper = false,
}: LessonPlayerProps) => {
  const slides = lesson?.slides ?? [];
  const [position, setPosition] = useState(() => startAt(0, 0));
  const [started, setStarted] = useState<{ lesson: SlideLesson; bookmark: number }>();
  if (
    lesson &&
    bookmark !== null &&
    !(started?.lesson === lesson && Object.is(started.bookmark, bookmark))
  ) {
    setStarted({ lesson, bookmark });
    setPosition(startAt(bookmark, slides.length, position.visit + 1));
  }

  const save = useEffectEvent((index: number) => {
    // Never moves the bookmark back. Stores nothing if the bookmark is unknown (`null`).
    if (courseId === undefined || bookmark === null || !(index > bookmark)) return;
    bookmarkSlide(courseId, index).catch(() => {});
  });
  useEffect(() => save(position.currentSlide), [lesson, position.currentSlide]);

  const goToNextSlide = () => {
    if (!slides.length) return;
    if (position.currentSlide < slides.length - 1) setPosition(continueFrom(position.visit));
    else setComplete(true);
  };

  return (
    <>
      {!isHelper && !loading && slides.length > 0 && (
        <SlideListHeader
          slides={slides}
          position={position}
          changeSlide={(number) => setPosition((now) => jumpTo(now, number))}
        />
      )}
      <LessonContent
        lesson={lesson}
        currentSlideIndex={position.currentSlide}
        bookmarkedSlide={position.bookmarkedSlide}
        visit={position.visit}
        loading={loading}
        goToNextSlide={goToNextSlide}
      />
    </>
  );
};

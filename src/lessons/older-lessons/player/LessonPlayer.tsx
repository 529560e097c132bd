import { useEffect, useEffectEvent, useState } from 'react';
import type { SlideLesson } from '../lesson';
import { LessonContent } from './LessonContent';
import { goOnFrom, jumpTo, startAt } from './place';
import { SlideListHeader } from './SlideListHeader';

export type LessonPlayerProps = {
  lesson?: SlideLesson | null;
  /** What bookmarks are kept under. */
  courseId?: string | number;
  bookmarkSlide: (courseId: string | number, slideIndex: number) => Promise<unknown>;
  /** The slide to begin with, counted from 0; null until it is known. */
  bookmark?: number | null;
  loading?: boolean;
  /** The student has left the last slide. */
  setComplete: (done: boolean) => void;
  /** For the school's staff: the header belongs to the screen. */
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
  const [place, setPlace] = useState(() => startAt(0, 0));
  const [begun, setBegun] = useState<{ lesson: SlideLesson; bookmark: number }>();
  if (
    lesson &&
    bookmark !== null &&
    !(begun?.lesson === lesson && Object.is(begun.bookmark, bookmark))
  ) {
    setBegun({ lesson, bookmark });
    setPlace(startAt(bookmark, slides.length, place.visit + 1));
  }

  const save = useEffectEvent((index: number) => {
    // Zero is a start like any other: what follows it is to be kept.
    if (courseId === undefined || bookmark === null || !(index > bookmark)) return;
    bookmarkSlide(courseId, index).catch(() => {});
  });
  useEffect(() => save(place.currentSlide), [lesson, place.currentSlide]);

  const goToNextSlide = () => {
    if (!slides.length) return;
    if (place.currentSlide < slides.length - 1) setPlace(goOnFrom(place.visit));
    else setComplete(true);
  };

  return (
    <>
      {!isHelper && !loading && slides.length > 0 && (
        <SlideListHeader
          slides={slides}
          place={place}
          changeSlide={(number) => setPlace((now) => jumpTo(now, number))}
        />
      )}
      <LessonContent
        lesson={lesson}
        currentSlideIndex={place.currentSlide}
        bookmarkedSlide={place.bookmarkedSlide}
        visit={place.visit}
        loading={loading}
        goToNextSlide={goToNextSlide}
      />
    </>
  );
};

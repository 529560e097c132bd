/** The student's position in a lesson. Slides are counted from 0. */
export type LessonPosition = {
  currentSlide: number;
  /** The furthest slide reached so far. */
  bookmarkedSlide: number;
  /** Increases with each slide that is shown, so that late events of an earlier slide can be ignored. */
  visit: number;
};

/** Starts at the bookmark, or at the first slide if the bookmark is invalid. */
export const startAt = (bookmark: number, slideCount: number, visit = 0): LessonPosition => {
  const wanted = Math.floor(bookmark);
  const index = wanted > 0 && wanted < slideCount ? wanted : 0;
  return { currentSlide: index, bookmarkedSlide: index, visit };
};

export const jumpTo = (position: LessonPosition, slideNumber: number): LessonPosition =>
  position.currentSlide === slideNumber - 1
    ? position
    : { ...position, currentSlide: slideNumber - 1, visit: position.visit + 1 };

/** Goes to the next slide. Ignores a late press on a slide that is no longer shown. */
export const continueFrom =
  (visit: number) =>
  (position: LessonPosition): LessonPosition =>
    position.visit === visit
      ? {
          currentSlide: position.currentSlide + 1,
          bookmarkedSlide: Math.max(position.bookmarkedSlide, position.currentSlide + 1),
          visit: visit + 1,
        }
      : position;

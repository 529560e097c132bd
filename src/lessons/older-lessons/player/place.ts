/** Where the student is in a lesson; slides count from 0. */
export type Place = {
  currentSlide: number;
  /** The last slide reached so far. */
  bookmarkedSlide: number;
  /** Grows with each slide shown, so that what comes late is known to be late. */
  visit: number;
};

/** The place at the bookmark, or at the first slide when that leads nowhere. */
export const startAt = (bookmark: number, slideCount: number, visit = 0): Place => {
  const wanted = Math.floor(bookmark);
  const index = wanted > 0 && wanted < slideCount ? wanted : 0;
  return { currentSlide: index, bookmarkedSlide: index, visit };
};

export const jumpTo = (place: Place, slideNumber: number): Place =>
  place.currentSlide === slideNumber - 1
    ? place
    : { ...place, currentSlide: slideNumber - 1, visit: place.visit + 1 };

/** Goes to the next slide, once for each visit of one. */
export const goOnFrom =
  (visit: number) =>
  (place: Place): Place =>
    place.visit === visit
      ? {
          currentSlide: place.currentSlide + 1,
          bookmarkedSlide: Math.max(place.bookmarkedSlide, place.currentSlide + 1),
          visit: visit + 1,
        }
      : place;

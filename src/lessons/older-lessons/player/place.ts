/** The student's position in a lesson. Slides are counted from 0. */
export type Place = {
  currentSlide: number;
  /** The furthest slide reached so far. */
  bookmarkedSlide: number;
  /** Increases with each slide that is shown, so that late events of an earlier slide can be ignored. */
  visit: number;
};

/** Starts at the bookmark, or at the first slide if the bookmark is invalid. */
export const startAt = (bookmark: number, slideCount: number, visit = 0): Place => {
  const wanted = Math.floor(bookmark);
  const index = wanted > 0 && wanted < slideCount ? wanted : 0;
  return { currentSlide: index, bookmarkedSlide: index, visit };
};

export const jumpTo = (place: Place, slideNumber: number): Place =>
  place.currentSlide === slideNumber - 1
    ? place
    : { ...place, currentSlide: slideNumber - 1, visit: place.visit + 1 };

/** Goes to the next slide, at most once per visit. */
export const continueFrom =
  (visit: number) =>
  (place: Place): Place =>
    place.visit === visit
      ? {
          currentSlide: place.currentSlide + 1,
          bookmarkedSlide: Math.max(place.bookmarkedSlide, place.currentSlide + 1),
          visit: visit + 1,
        }
      : place;

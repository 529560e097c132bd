import type { LessonTrack } from '@talkvane/services';

/** The card that a carousel opens on: the student's own, else the first that we recommend. */
export const firstChoice = (tracks: LessonTrack[], selected?: LessonTrack) => {
  const own = tracks.findIndex(({ uuid }) => uuid === selected?.uuid);
  return own >= 0 ? own : tracks.findIndex(({ recommended }) => recommended);
};

/** How far to scroll to a card; the end of the one before it stays in view. */
export const offsetOf = (index: number, step: number) =>
  step * index - (index > 0 ? 0.15 * step : 0);

import type { LessonTrack } from '@talkvane/services';

/** The index of the first visible card: the student's own track, or else the first recommended one. */
export const initialTrackIndex = (tracks: LessonTrack[], selected?: LessonTrack) => {
  const own = tracks.findIndex(({ uuid }) => uuid === selected?.uuid);
  return own >= 0 ? own : tracks.findIndex(({ recommended }) => recommended);
};

/** The scroll position that shows a card, and the edge of the previous card. */
export const offsetOf = (index: number, step: number) =>
  step * index - (index > 0 ? 0.15 * step : 0);

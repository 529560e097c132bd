import type { LessonTrack } from '@talkvane/services';

/** The index of the first visible card: the student's own track, or else the first recommended one. */
export const initialTrackIndex = (tracks: LessonTrack[], selected?: LessonTrack) => {
  const own = tracks.findIndex(({ uuid }) => uuid === selected?.uuid);
  return own >= 0 ? own : tracks.findIndex(({ recommended }) => recommended);
};

/** The scroll position at which a card and a small part of the previous card are visible. */
export const offsetOf = (index: number, step: number) =>
  step * index - (index > 0 ? 0.15 * step : 0);

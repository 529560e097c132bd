import type { LessonTrack } from '@talkvane/services';
import { initialTrackIndex, offsetOf } from './position';

const track = (uuid: string, recommended = false) => ({ uuid, recommended }) as LessonTrack;
const tracks = [track('a'), track('b', true), track('c', true)];

test.each([
  ["the student's own track", track('c'), 2],
  ['the first recommended track', undefined, 1],
  ["the first recommended track if the student's own is elsewhere", track('x'), 1],
])('a carousel opens on %s', (_, selected, index) => {
  expect(initialTrackIndex(tracks, selected)).toBe(index);
  expect(initialTrackIndex([track('a')], selected)).toBe(-1);
});

test.each([
  [0, 324, 0],
  [1, 324, 275.4],
  [2, 324, 599.4],
  [1, 316, 268.6],
])('card %i, at %i pixels per card, has the scroll position %d', (index, step, offset) => {
  expect(offsetOf(index, step)).toBeCloseTo(offset);
});

import type { LessonTrack } from '@talkvane/services';
import { firstChoice, offsetOf } from './position';

const track = (uuid: string, recommended = false) => ({ uuid, recommended }) as LessonTrack;
const tracks = [track('a'), track('b', true), track('c', true)];

test.each([
  ['the own one', track('c'), 2],
  ['the first recommended one', undefined, 1],
  ['the same when the own one is elsewhere', track('x'), 1],
])('a carousel opens on %s', (_, selected, index) => {
  expect(firstChoice(tracks, selected)).toBe(index);
  expect(firstChoice([track('a')], selected)).toBe(-1);
});

test.each([
  [0, 324, 0],
  [1, 324, 275.4],
  [2, 324, 599.4],
  [1, 316, 268.6],
])('card %i of steps of %i stands at %d', (index, step, offset) => {
  expect(offsetOf(index, step)).toBeCloseTo(offset);
});

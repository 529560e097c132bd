import { AxiosError, type AxiosResponse } from 'axios';
import { gameDate, hasGamificationData, isActualError, pointsOf } from './game';

test.each([
  [{ awardedPoints: 0 }, false],
  [{ awardedPoints: 15 }, true],
  [{ awardedBadges: [] }, true],
  [{ awardedPoints: null, awardedBadges: null }, false],
  [null, false],
  ['awardedPoints', false],
  [new ArrayBuffer(8), false],
])('whether the response %j changes the game data: %s', (body, changes) => {
  expect(hasGamificationData(body)).toBe(changes);
});

test("a 404 means that the student has no game yet, and isn't an error", () => {
  const failure = (status?: number) =>
    new AxiosError('', '', undefined, null, status ? ({ status } as AxiosResponse) : undefined);
  expect([500, 403, 404, undefined].map((status) => isActualError(failure(status)))).toEqual([
    true,
    true,
    false,
    true,
  ]);
  expect(isActualError(null)).toBe(false);
});

test('an activity may be worth 0 points, which differs from unknown points', () => {
  const entries = [{ activityType: 'COMPLETE_LESSON' as const, points: 0 }];
  expect(pointsOf(entries, 'COMPLETE_LESSON')).toBe(0);
  expect(pointsOf(entries, 'COMPLETE_UNIT')).toBe(-1);
  expect(pointsOf(null, 'COMPLETE_LESSON')).toBe(-1);
});

test("the game's day ignores daylight saving time, so it changes at 1 a.m. New York time in summer", () => {
  expect(gameDate(Date.parse('2024-07-10T00:30:00-04:00'))).toBe('07092024');
  expect(gameDate(Date.parse('2024-03-15T12:00:00Z'))).toBe('03152024');
});

import { countdownAfter, initialState, ptCountdownReducer } from './tour/countdown';
import { delayUntilNextLook, mayBook } from './tour/reservation';
import {
  mapScheduleSlotsIntoDays,
  mapUpcomingPlatformToursIntoScheduleSlots,
  paginateTimes,
  serverDateToPTUpcomingScheduleSlot,
} from './schedule/slots';

const ZONE = 'America/New_York';
/** The students of most tests live where the school is, wherever that is. */
const HERE = new Intl.DateTimeFormat().resolvedOptions().timeZone;
const MINUTE = 60_000;

test.each([
  [{ countDownTimeInSeconds: 120, setUpTimeInSeconds: 600 }, 0, 123, 'COUNTDOWN_TIME'],
  [{ countDownTimeInSeconds: 120 }, 0, 123, 'COUNTDOWN_TIME'],
  [{ countDownTimeInSeconds: 120, setUpTimeInSeconds: 600 }, 50_500, 73, 'COUNTDOWN_TIME'],
  [{ countDownTimeInSeconds: 0, setUpTimeInSeconds: 45 }, 0, 48, 'SETUP_TIME'],
  [{ countDownTimeInSeconds: 0, setUpTimeInSeconds: -5 }, 0, null, 'UNAVAILABLE'],
  [{ countDownTimeInSeconds: 120, setUpTimeInSeconds: 600 }, 121_000, 602, 'SETUP_TIME'],
  // Only the school knows what comes after an old record.
  [{ countDownTimeInSeconds: 120, setUpTimeInSeconds: 0 }, 121_000, null, 'INITIAL_STATE'],
])('%j counts after %d ms from %s of %s', (tour, age, countdown, countdownType) => {
  const action = countdownAfter({ ...tour, meetingLink: '' }, age);
  expect(ptCountdownReducer(initialState, action)).toEqual({ countdown, countdownType });
});

test.each([
  [120, 115],
  [3, 3],
  [0, 5],
  [-2, 3],
  [-6, undefined],
  [NaN, undefined],
])('a tour in %d minutes is looked at again in %s', (start, delay) => {
  expect(delayUntilNextLook(start * MINUTE, 0)).toBe(delay && delay * MINUTE);
});

test('nobody books around the time of a tour', () => {
  expect([0, 6, 5, -5, -6].map((distance) => mayBook(distance * MINUTE))).toEqual([
    true,
    true,
    false,
    false,
    true,
  ]);
});

const slotsAt = (zone: string, ...starts: number[][]) =>
  mapUpcomingPlatformToursIntoScheduleSlots(
    zone,
    starts.map((startTime) => ({ startTime, meetingLink: '' })),
  );

test('starts of one hour share a page, in the order of the school', () => {
  const [first, ...others] = paginateTimes(
    slotsAt(
      HERE,
      [2026, 1, 5, 10, 0],
      [2026, 1, 5, 10, 20],
      [2026, 1, 5, 11, 0],
      [2026, 1, 5, 10, 40],
    ),
    'to',
  );
  expect(first.label).toBe('**10:00** to **11:00**');
  expect(first.items.map(({ value }) => value.reservationDate)).toEqual([
    '2026-01-05T10:00:00',
    '2026-01-05T10:20:00',
  ]);
  expect(others.map(({ items }) => items.length)).toEqual([1, 1]);
});

test('a tour keeps its hour when the clocks of the school change, and is found again', () => {
  const [before, after] = slotsAt(ZONE, [2026, 3, 7, 9, 0], [2026, 3, 8, 9, 0]);
  expect(after.startTime.getTime() - before.startTime.getTime()).toBe(23 * 60 * MINUTE);
  const [page] = paginateTimes([after], 'to');
  expect(page.items[0].value).toEqual(serverDateToPTUpcomingScheduleSlot(after.startTime, ZONE));
});

test('days are named once, in the language of the tour', () => {
  const slots = slotsAt(HERE, [2026, 1, 5, 12, 0], [2026, 1, 5, 15, 0], [2026, 1, 6, 12, 0]);
  expect(mapScheduleSlotsIntoDays(slots, 'es')).toEqual([
    { label: 'Lunes 5', value: '20260105' },
    { label: 'Martes 6', value: '20260106' },
  ]);
  expect(mapScheduleSlotsIntoDays(slots, null)).toEqual([]);
  expect(mapScheduleSlotsIntoDays(undefined, 'es')).toBeUndefined();
});

test('a tour late in the evening stands under the day that the student has by then', () => {
  const hours = Array.from({ length: 48 }, (_, hour) => [2026, 1, 5, hour, 0]);
  const slots = slotsAt('Pacific/Honolulu', ...hours).concat(slotsAt('Asia/Tokyo', ...hours));
  const days = mapScheduleSlotsIntoDays(slots, 'en')!;
  expect(new Set(days.map(({ label }) => label)).size).toBe(days.length);
  for (const { date, startTime } of slots)
    expect(days.find(({ value }) => value === date)?.label).toMatch(
      new RegExp(` ${startTime.getDate()}\\D`),
    );
});

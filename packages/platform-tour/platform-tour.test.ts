import { countdownAfter, initialState, ptCountdownReducer } from './tour/countdown';
import { canBook, delayUntilRefetch } from './tour/reservation';
import {
  mapScheduleSlotsIntoDays,
  mapUpcomingPlatformToursIntoScheduleSlots,
  paginateTimes,
  serverDateToPTUpcomingScheduleSlot,
} from './schedule/slots';

const SCHOOL_ZONE = 'America/New_York';
/** The test runner's time zone. In most tests, the school and the student are both in it. */
const LOCAL_ZONE = new Intl.DateTimeFormat().resolvedOptions().timeZone;
const MINUTE = 60_000;

test.each([
  [{ countDownTimeInSeconds: 120, setUpTimeInSeconds: 600 }, 0, 123, 'COUNTDOWN_TIME'],
  [{ countDownTimeInSeconds: 120 }, 0, 123, 'COUNTDOWN_TIME'],
  [{ countDownTimeInSeconds: 120, setUpTimeInSeconds: 600 }, 50_500, 73, 'COUNTDOWN_TIME'],
  [{ countDownTimeInSeconds: 0, setUpTimeInSeconds: 45 }, 0, 48, 'SETUP_TIME'],
  [{ countDownTimeInSeconds: 0, setUpTimeInSeconds: -5 }, 0, null, 'UNAVAILABLE'],
  [{ countDownTimeInSeconds: 120, setUpTimeInSeconds: 600 }, 121_000, 602, 'SETUP_TIME'],
  // Starts no countdown, because the tour in the response is over, and only the server knows the next one.
  [{ countDownTimeInSeconds: 120, setUpTimeInSeconds: 0 }, 121_000, null, 'INITIAL_STATE'],
])(
  'the response %j, received %d ms ago, starts a countdown of %s seconds with type %s',
  (tour, age, countdown, countdownType) => {
    const action = countdownAfter({ ...tour, meetingLink: '' }, age);
    expect(ptCountdownReducer(initialState, action)).toEqual({ countdown, countdownType });
  },
);

test.each([
  [120, 115],
  [3, 3],
  [0, 5],
  [-2, 3],
  [-6, undefined],
  [NaN, undefined],
])('a reservation that starts in %d minutes is refetched after %s minutes', (start, delay) => {
  expect(delayUntilRefetch(start * MINUTE, 0)).toBe(delay && delay * MINUTE);
});

test('students cannot book within five minutes of a booked tour', () => {
  expect([0, 6, 5, -5, -6].map((distance) => canBook(distance * MINUTE))).toEqual([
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

test('consecutive tours in the same hour share a page, in the order of the response', () => {
  const [first, ...others] = paginateTimes(
    slotsAt(
      LOCAL_ZONE,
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

test('a tour keeps its hour when daylight saving time starts, and matches its reservation', () => {
  const [before, after] = slotsAt(SCHOOL_ZONE, [2026, 3, 7, 9, 0], [2026, 3, 8, 9, 0]);
  expect(after.startTime.getTime() - before.startTime.getTime()).toBe(23 * 60 * MINUTE);
  const [page] = paginateTimes([after], 'to');
  expect(page.items[0].value).toEqual(
    serverDateToPTUpcomingScheduleSlot(after.startTime, SCHOOL_ZONE),
  );
});

test('each day is listed once, in the language of the tour', () => {
  const slots = slotsAt(LOCAL_ZONE, [2026, 1, 5, 12, 0], [2026, 1, 5, 15, 0], [2026, 1, 6, 12, 0]);
  expect(mapScheduleSlotsIntoDays(slots, 'es')).toEqual([
    { label: 'Lunes 5', value: '20260105' },
    { label: 'Martes 6', value: '20260106' },
  ]);
  expect(mapScheduleSlotsIntoDays(slots, null)).toEqual([]);
  expect(mapScheduleSlotsIntoDays(undefined, 'es')).toBeUndefined();
});

test("a late tour is listed under the date in the student's time zone", () => {
  const hours = Array.from({ length: 48 }, (_, hour) => [2026, 1, 5, hour, 0]);
  const slots = slotsAt('Pacific/Honolulu', ...hours).concat(slotsAt('Asia/Tokyo', ...hours));
  const days = mapScheduleSlotsIntoDays(slots, 'en')!;
  expect(new Set(days.map(({ label }) => label)).size).toBe(days.length);
  for (const { date, startTime } of slots)
    expect(days.find(({ value }) => value === date)?.label).toMatch(
      new RegExp(` ${startTime.getDate()}\\D`),
    );
});

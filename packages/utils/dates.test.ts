import * as dates from '.';

const march5 = new Date(2024, 2, 5, 14, 30);

test.each([
  [[2024, 3, 5, 14, 30], 'America/New_York', '2024-03-05T19:30:00.000Z'],
  // On this day, 02:30 doesn't exist in Berlin. The result must be the same if the test runs there.
  [[2024, 3, 31, 2, 30], 'America/New_York', '2024-03-31T06:30:00.000Z'],
  // A few hours before New York's clocks change.
  [[2024, 3, 9, 22, 30], 'America/New_York', '2024-03-10T03:30:00.000Z'],
  // On this day, 01:30 occurs twice in New York. The first one counts.
  [[2024, 11, 3, 1, 30], 'America/New_York', '2024-11-03T05:30:00.000Z'],
  [[2024, 10, 27, 2, 30], 'Europe/Berlin', '2024-10-27T00:30:00.000Z'],
  [[2024, 1, 32], 'UTC', '2024-02-01T00:00:00.000Z'],
])('%j in %s is %s', (array, zone, instant) => {
  expect(dates.dateArrayToUtc(array, zone).toISOString()).toBe(instant);
  expect(dates.dateToReservationString(new Date(instant), zone)).toBe(
    dates.dateArrayToReservationString(array),
  );
});

test('a date is formatted in the given time zone', () => {
  const noon = new Date('2024-03-05T12:00:00Z');
  expect(dates.formatTz(noon, 'HH:mm', { timeZone: 'America/New_York' })).toBe('07:00');
  // Daylight saving time starts in Berlin on this day, so clocks there skip 02:30. Devices in Berlin must still
  // show 02:30 as the time in New York.
  const missing = new Date('2024-03-31T06:30:00Z');
  expect(
    dates.formatTz(missing, 'EEEE d MMMM, HH:mm xxx, w', { timeZone: 'America/New_York' }),
  ).toBe('Sunday 31 March, 02:30 -04:00, 14');
});

test('days and months are named in the language of the student', () => {
  expect(dates.getTranslatedDay(march5, 'en')).toBe('tuesday 5th');
  expect(dates.getTranslatedDay(march5, 'es', 'capitalize')).toBe('Martes 5');
  expect(dates.getTranslatedDay(march5, 'tr', 'capitalize')).toBe('5 Salı');
  expect(dates.getTranslatedDay(march5, 'en', 'upper', 'eee')).toBe('TUE');
  expect(dates.getTranslatedDay(new Date(2024, 2, 4), 'tr', 'upper', 'eeee')).toBe('PAZARTESİ');
  expect(dates.getTranslatedMonth(march5, 'tr')).toBe('Mart');
  expect(dates.getFullTranslatedDate(march5, 'xx')).toBe('Mar 05 2024');
  expect(dates.getFullTranslatedDateWithWeekday([2024, 3, 5], 'en')).toBe(
    'Tuesday, March 05, 2024',
  );
});

test('missing dates give empty results', () => {
  expect([
    dates.arrayParseDate([]),
    dates.dateArrayToDate(undefined),
    dates.dateArrayToString([2024, 3, 5], ''),
    dates.dateArrayToReservationString(null),
    dates.dateToReservationString(undefined),
    dates.getTimeFromDate(undefined),
    dates.getExpirationDate([]),
  ]).toEqual([undefined, null, '', '', '', '', {}]);
});

test.each([
  [3725, '01:02:05'],
  [59.5, '00:01:00'],
  [360000, '00:00:00'],
])('%d seconds are %s', (seconds, text) => {
  expect(dates.secondsToTimeString(seconds)).toBe(text);
});

test.each([
  [[2024, 1, 5], '2024-01-05T05:00:00.000Z'],
  [[2024, 7, 5, 9, 30, 15, 20], '2024-07-05T13:30:15.020Z'],
  [[2024, 7, 5, 9, 30, 15, 987_654_321], '2024-07-05T13:30:15.987Z'],
  [[2024, 1], undefined],
  [[2024, 1, 5, 0, 0, 0, 0, 0], undefined],
  [['soon', 1, 5], undefined],
  [undefined, undefined],
])('%j is the instant %s', (parts, instant) => {
  expect(dates.convertArrayToDate(parts as number[])?.toISOString()).toBe(instant);
});

import { abbreviateNumber, remainingTimeText } from './display';

test.each([
  [0, 1, '0'],
  [null, 1, '0'],
  [999, 1, '999'],
  [1000, 0, '1,000'],
  [10_000, 0, '10k'],
  [12_000, 1, '12k'],
  [12_345, 1, '12.3k'],
  [12_345, 0, '12k'],
  [32_300, 1, '32.3k'],
  [999_999, 1, '999.9k'],
  [1_999_999, 0, '1M'],
  [5e15, 1, '5P'],
  [7e18, 0, '7000P'],
])('%p with %d decimals is shown as %s', (number, decimals, text) => {
  expect(abbreviateNumber(number, decimals)).toBe(text);
});

const HOUR = 3_600_000;
test.each([
  [23 * HOUR + 40 * 60_000, 'en', '24 hours'],
  [(3 * 24 + 20) * HOUR, 'en', '4 days'],
  [(3 * 24 + 20) * HOUR, 'es', '4 días'],
  [2 * HOUR, 'pt', '2 horas'],
  [2 * HOUR, 'tr', '2 saat'],
  [2 * HOUR, 'pt-BR', '2 hours'],
  // The week ended before the response arrived.
  [0, 'en', '0 seconds'],
  [-5000, 'en', '0 seconds'],
  [undefined, 'en', ''],
  [NaN, undefined, ''],
])('%p milliseconds in "%s" are shown as "%s"', (milliseconds, language, text) => {
  expect(remainingTimeText(milliseconds, language)).toBe(text);
});

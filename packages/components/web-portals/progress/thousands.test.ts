import { addThousandSeparator } from './thousands';

test.each([
  [999, 'en', '999'],
  [1000, 'en', '1,000'],
  ['1234567', 'tr', '1,234,567'],
  [1234567, 'es', '1.234.567'],
  [-123456, 'en', '-123,456'],
  [1234.5678, 'en', '1,234.5678'],
  [1234.5678, 'pt', '1.234,5678'],
  [1000, undefined, '1,000'],
])('%s in language %s is written as %s', (value, language, text) => {
  expect(addThousandSeparator(value, language)).toBe(text);
});

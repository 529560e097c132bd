import { AppState } from 'react-native';

/**
 * After a journey the phones' engine would tell the hours of the place that the student left, until the app starts
 * anew. It remembers the clock for 32 stretches of the calendar, and looks at the phone's only for others: reading
 * more of them has it find the new time zone.
 */
AppState.addEventListener('change', (state) => {
  if (state !== 'active') return;
  for (let year = 1970; year < 2010; year++) new Date(year, 0).getTimezoneOffset();
});

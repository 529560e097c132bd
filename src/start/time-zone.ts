import { AppState } from 'react-native';

/**
 * Lets the JavaScript engine of phones notice a new time zone after a trip, without a restart. The engine
 * caches the offsets of 32 periods, and asks the system only for others. Reading 40 years replaces them all.
 */
AppState.addEventListener('change', (state) => {
  if (state !== 'active') return;
  for (let year = 1970; year < 2010; year++) new Date(year, 0).getTimezoneOffset();
});

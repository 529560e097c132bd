import { AppState } from 'react-native';

/**
 * Applies a new time zone after a trip. The JavaScript engine of phones caches 32 time-zone offsets, and
 * would use the old ones until a restart. Reading the offsets of 40 years replaces all of them.
 */
AppState.addEventListener('change', (state) => {
  if (state !== 'active') return;
  for (let year = 1970; year < 2010; year++) new Date(year, 0).getTimezoneOffset();
});

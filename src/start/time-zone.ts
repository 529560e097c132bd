import { AppState } from 'react-native';

/**
 * Lets the JavaScript engine of phones notice a new time zone after a trip, without a restart. The engine
 * caches the time zone's offsets for 32 periods. Reading those of 40 years replaces the whole cache.
 */
AppState.addEventListener('change', (state) => {
  if (state !== 'active') return;
  for (let year = 1970; year < 2010; year++) new Date(year, 0).getTimezoneOffset();
});

import { isTooOld, startUpView } from './start-up-view';

test.each([
  ['3.40.0', '3.40.0', false],
  ['3.40.0', '3.41.0', true],
  ['3.40.0-beta.1', '3.40.0', true],
  ['3.40.0', '3.41', false],
  ['3.40.0', 3.5, false],
  ['3.40', '9.0.0', false],
  ['', '9.0.0', false],
  ['3.40.0', undefined, false],
])('version %s with the minimum %s is too old: %s', (installed, minimum, tooOld) => {
  expect(isTooOld(installed, minimum)).toBe(tooOld);
});

const signedOut = {
  textsKnown: true,
  countryPending: false,
  signInKnown: true,
  signedIn: false,
  profileKnown: false,
  profileFailed: false,
  unauthorized: false,
  kravelConfigKnown: true,
  remoteValuesKnown: true,
  homeReady: true,
  isLate: false,
  tooOld: false,
  wasOpen: false,
};
const signedIn = { ...signedOut, signedIn: true, profileKnown: true };
const unanswered = { kravelConfigKnown: false, remoteValuesKnown: false, homeReady: false };

test.each([
  ['a visitor doesn’t wait for a profile', signedOut, 'open'],
  ['the texts are loading', { ...signedOut, textsKnown: false }, 'loading'],
  ['the country is loading', { ...signedOut, countryPending: true }, 'loading'],
  ['the stored sign-in is loading', { ...signedOut, signInKnown: false }, 'loading'],
  ['the feature flags are loading', { ...signedOut, kravelConfigKnown: false }, 'loading'],
  ['a visitor waits for the remote values', { ...signedOut, remoteValuesKnown: false }, 'loading'],
  ['a student doesn’t wait for remote values', { ...signedIn, remoteValuesKnown: false }, 'open'],
  ['a student’s data has loaded', signedIn, 'open'],
  ['a student waits for the profile', { ...signedIn, profileKnown: false }, 'loading'],
  ['a student waits for flags and progress', { ...signedIn, homeReady: false }, 'loading'],
  ['a student doesn’t wait for late flags', { ...signedIn, ...unanswered, isLate: true }, 'open'],
  ['a visitor doesn’t wait for late flags', { ...signedOut, ...unanswered, isLate: true }, 'open'],
  ['a late profile is required', { ...signedIn, profileKnown: false, isLate: true }, 'loading'],
  ['the app is too old', { ...signedIn, tooOld: true }, 'update'],
  ['loading comes before an update', { ...signedOut, tooOld: true, signInKnown: false }, 'loading'],
  ['the profile fails to load', { ...signedIn, profileFailed: true }, 'failed'],
  ['the token is rejected', { ...signedIn, profileFailed: true, unauthorized: true }, 'sign-out'],
  [
    'a refetch leaves a lesson open',
    { ...signedIn, kravelConfigKnown: false, wasOpen: true },
    'open',
  ],
])('%s', (_name, state, view) => {
  expect(startUpView(state)).toBe(view);
});

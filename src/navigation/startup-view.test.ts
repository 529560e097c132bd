import { isTooOld, startupView } from './startup-view';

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
  areTextsReady: true,
  isCountryPending: false,
  isSignInLoaded: true,
  isSignedIn: false,
  isProfileSettled: false,
  hasProfileFailed: false,
  isUnauthorized: false,
  isKravelConfigSettled: true,
  areRemoteValuesSettled: true,
  isHomeReady: true,
  isLate: false,
  isUpdateRequired: false,
  wasOpen: false,
};
const signedIn = { ...signedOut, isSignedIn: true, isProfileSettled: true };
const withoutOptionalData = {
  isKravelConfigSettled: false,
  areRemoteValuesSettled: false,
  isHomeReady: false,
};

test.each([
  ['a visitor doesn’t wait for a profile', signedOut, 'open'],
  ['the texts are loading', { ...signedOut, areTextsReady: false }, 'loading'],
  ['the country is loading', { ...signedOut, isCountryPending: true }, 'loading'],
  ['the stored sign-in is loading', { ...signedOut, isSignInLoaded: false }, 'loading'],
  ['the feature flags are loading', { ...signedOut, isKravelConfigSettled: false }, 'loading'],
  [
    'a visitor waits for the remote values',
    { ...signedOut, areRemoteValuesSettled: false },
    'loading',
  ],
  [
    'a student doesn’t wait for remote values',
    { ...signedIn, areRemoteValuesSettled: false },
    'open',
  ],
  ['a student’s data has loaded', signedIn, 'open'],
  ['a student waits for the profile', { ...signedIn, isProfileSettled: false }, 'loading'],
  ['a student waits for flags and progress', { ...signedIn, isHomeReady: false }, 'loading'],
  [
    'a student doesn’t wait for late flags',
    { ...signedIn, ...withoutOptionalData, isLate: true },
    'open',
  ],
  [
    'a visitor doesn’t wait for late flags',
    { ...signedOut, ...withoutOptionalData, isLate: true },
    'open',
  ],
  ['a late profile is required', { ...signedIn, isProfileSettled: false, isLate: true }, 'loading'],
  ['the app is too old', { ...signedIn, isUpdateRequired: true }, 'update'],
  [
    'loading comes before an update',
    { ...signedOut, isUpdateRequired: true, isSignInLoaded: false },
    'loading',
  ],
  ['the profile fails to load', { ...signedIn, hasProfileFailed: true }, 'failed'],
  [
    'the token is rejected',
    { ...signedIn, hasProfileFailed: true, isUnauthorized: true },
    'sign-out',
  ],
  [
    'a refetch leaves a lesson open',
    { ...signedIn, isKravelConfigSettled: false, wasOpen: true },
    'open',
  ],
])('%s', (_name, state, view) => {
  expect(startupView(state)).toBe(view);
});

import { isTooOld, startUpView } from './gate';

test.each([
  ['3.40.0', '3.40.0', false],
  ['3.40.0', '3.41.0', true],
  ['3.40.0-beta.1', '3.40.0', true],
  ['3.40.0', '3.41', false],
  ['3.40.0', 3.5, false],
  ['3.40', '9.0.0', false],
  ['', '9.0.0', false],
  ['3.40.0', undefined, false],
])('version %s where %s is the least: too old %s', (installed, minimum, tooOld) => {
  expect(isTooOld(installed, minimum)).toBe(tooOld);
});

const signedOut = {
  textsKnown: true,
  countryPending: false,
  signInKnown: true,
  signedIn: false,
  profileKnown: false,
  profileFailed: false,
  turnedAway: false,
  switchesKnown: true,
  remoteValuesKnown: true,
  homeKnown: true,
  isLate: false,
  tooOld: false,
  wasOpen: false,
};
const signedIn = { ...signedOut, signedIn: true, profileKnown: true };
const unanswered = { switchesKnown: false, remoteValuesKnown: false, homeKnown: false };

test.each([
  ['a visitor waits for no profile', signedOut, 'open'],
  ['the texts are on their way', { ...signedOut, textsKnown: false }, 'loading'],
  ['the country is asked for', { ...signedOut, countryPending: true }, 'loading'],
  ['the stored sign-in is read', { ...signedOut, signInKnown: false }, 'loading'],
  ['the switches are on their way', { ...signedOut, switchesKnown: false }, 'loading'],
  ['a visitor waits for the remote values', { ...signedOut, remoteValuesKnown: false }, 'loading'],
  ['a student does without remote values', { ...signedIn, remoteValuesKnown: false }, 'open'],
  ['a student is known', signedIn, 'open'],
  ['a student waits for the profile', { ...signedIn, profileKnown: false }, 'loading'],
  ['a student waits for flags and progress', { ...signedIn, homeKnown: false }, 'loading'],
  ['late answers keep no student out', { ...signedIn, ...unanswered, isLate: true }, 'open'],
  ['late answers keep no visitor out', { ...signedOut, ...unanswered, isLate: true }, 'open'],
  ['a late profile is waited for', { ...signedIn, profileKnown: false, isLate: true }, 'loading'],
  ['the app is too old', { ...signedIn, tooOld: true }, 'update'],
  ['waiting comes before an update', { ...signedOut, tooOld: true, signInKnown: false }, 'loading'],
  ['the profile can’t be had', { ...signedIn, profileFailed: true }, 'failed'],
  ['the sign-in is over', { ...signedIn, profileFailed: true, turnedAway: true }, 'sign-out'],
  ['a reload leaves a lesson open', { ...signedIn, switchesKnown: false, wasOpen: true }, 'open'],
])('%s', (_name, state, view) => {
  expect(startUpView(state)).toBe(view);
});

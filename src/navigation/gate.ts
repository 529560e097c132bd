import { compare, validateStrict } from 'compare-versions';

/**
 * Whether the app is older than the school still serves. Anything that isn't a full version on
 * either side, such as "3.40", keeps nobody out.
 */
export const isTooOld = (installed: string | null | undefined, minimum: unknown) => {
  if (
    !installed ||
    typeof minimum !== 'string' ||
    !validateStrict(minimum) ||
    !validateStrict(installed)
  )
    return false;
  return compare(installed, minimum, '<');
};

type StartUp = {
  textsKnown: boolean;
  countryPending: boolean;
  signInKnown: boolean;
  signedIn: boolean;
  profileKnown: boolean;
  profileFailed: boolean;
  /** The school answered that it doesn't know the student's sign-in. */
  turnedAway: boolean;
  /** The school's switches; like all below, they have arrived or failed to, and then count as off. */
  switchesKnown: boolean;
  /** These values decide whether a visitor is greeted or asked to log in. */
  remoteValuesKnown: boolean;
  /** What a student's home is built by: flags and progress. */
  homeKnown: boolean;
  /** The start has waited long enough for what it can go on without. */
  isLate: boolean;
  tooOld: boolean;
  /** The app stands open for this student: later reloads must not close what is on the screen. */
  wasOpen: boolean;
};

/** What a start shows: the first of these that applies. */
export const startUpView = (s: StartUp) => {
  const detailsKnown = s.switchesKnown && (s.signedIn ? s.homeKnown : s.remoteValuesKnown);
  const known =
    s.textsKnown &&
    !s.countryPending &&
    s.signInKnown &&
    (s.profileKnown || !s.signedIn) &&
    (detailsKnown || s.isLate || s.profileFailed);
  if (!known && !s.wasOpen) return 'loading';
  if (s.tooOld) return 'update';
  if (s.signedIn && s.profileFailed) return s.turnedAway ? 'sign-out' : 'failed';
  return 'open';
};

import { compare, validateStrict } from 'compare-versions';

/**
 * Whether the installed version is below the minimum. False if either isn't a full version, such as "3.40",
 * so that a bad value locks nobody out.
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
  /** The server has rejected the student's token. */
  unauthorized: boolean;
  /** The feature flags have loaded, or failed and count as off. The next two fields work the same. */
  kravelConfigKnown: boolean;
  /** The remote values, which decide whether visitors see the landing page or the log-in. */
  remoteValuesKnown: boolean;
  /** The flags and the progress, which determine the home's layout. */
  homeReady: boolean;
  /** The start has waited long enough for optional data. */
  isLate: boolean;
  tooOld: boolean;
  /** The app has already opened for this student, so a later refetch must not close the current screen. */
  wasOpen: boolean;
};

/** Decides what a start shows. The first condition that applies wins. */
export const startUpView = (s: StartUp) => {
  const detailsKnown = s.kravelConfigKnown && (s.signedIn ? s.homeReady : s.remoteValuesKnown);
  const known =
    s.textsKnown &&
    !s.countryPending &&
    s.signInKnown &&
    (s.profileKnown || !s.signedIn) &&
    (detailsKnown || s.isLate || s.profileFailed);
  if (!known && !s.wasOpen) return 'loading';
  if (s.tooOld) return 'update';
  if (s.signedIn && s.profileFailed) return s.unauthorized ? 'sign-out' : 'failed';
  return 'open';
};

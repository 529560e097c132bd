import { compare, validateStrict } from 'compare-versions';

/**
 * Whether the installed version is below the minimum. False if one of them isn't a complete version number,
 * so that a typo in the remote config locks nobody out.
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

type StartState = {
  areTextsReady: boolean;
  isCountryPending: boolean;
  isSignInLoaded: boolean;
  isSignedIn: boolean;
  isProfileSettled: boolean;
  hasProfileFailed: boolean;
  /** Whether the server has rejected the student's token. */
  isUnauthorized: boolean;
  /** Whether the feature flags have loaded or failed. After a failure, they count as off. */
  isKravelConfigSettled: boolean;
  /**
   * Whether the remote config has loaded or failed. It decides whether visitors see the landing page or the
   * log-in.
   */
  areRemoteValuesSettled: boolean;
  /** Whether the beta flags and the progress have loaded or failed. They determine the home's layout. */
  isHomeReady: boolean;
  /** Whether the app has waited long enough for optional data. */
  isLate: boolean;
  isUpdateRequired: boolean;
  /**
   * Whether the app has already opened for this student. After that, a refetch must not close the current
   * screen.
   */
  wasOpen: boolean;
};

/** Decides what the app shows when it starts. The first condition that applies wins. */
export const startupView = (state: StartState) => {
  const isOptionalDataReady =
    state.isKravelConfigSettled &&
    (state.isSignedIn ? state.isHomeReady : state.areRemoteValuesSettled);
  const isReady =
    state.areTextsReady &&
    !state.isCountryPending &&
    state.isSignInLoaded &&
    (state.isProfileSettled || !state.isSignedIn) &&
    (isOptionalDataReady || state.isLate || state.hasProfileFailed);
  if (!isReady && !state.wasOpen) return 'loading';
  if (state.isUpdateRequired) return 'update';
  if (state.isSignedIn && state.hasProfileFailed)
    return state.isUnauthorized ? 'sign-out' : 'failed';
  return 'open';
};

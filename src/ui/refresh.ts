import { showErrorToast } from '@talkvane/components';

/** Resolves to the new data, or to `undefined` after a failure. */
export type Refresh = () => Promise<unknown>;

/**
 * Runs a refresh that the student requested. Shows an error if it fails, because the old content stays
 * visible.
 */
export const refreshOrShowError = async (refresh: Refresh) => {
  if (!(await refresh())) showErrorToast();
};

import { showErrorToast } from '@talkvane/components';

/** Resolves to the new data, or to nothing after a failure. */
export type Refresh = () => Promise<unknown>;

/** Runs a refresh by the student. Shows an error if it fails, because the old content stays visible. */
export const refreshOrShowError = async (refresh: Refresh) => {
  if (!(await refresh())) showErrorToast();
};

import { showFailure } from '@talkvane/components';

/** Resolves to what came, or to nothing. */
export type Refresh = () => Promise<unknown>;

/** All that students refresh themselves passes here: what stays from before must not pass for new. */
export const refreshAndTell = async (refresh: Refresh) => {
  if (!(await refresh())) showFailure();
};

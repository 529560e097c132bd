import { MutationCache } from '@tanstack/react-query';
import { hideErrorToast, showErrorToast } from './toast';

/**
 * Shows an error toast for every failed mutation without an `onError` of its own. Define `onError` to report
 * the failure in another way, or not at all.
 */
export const createMutationCache = () =>
  new MutationCache({
    onSuccess: (_data, _variables, _context, { state }) => hideErrorToast(state.submittedAt),
    onError: (_error, _variables, _context, mutation) => {
      if (!mutation.options.onError) showErrorToast();
    },
  });

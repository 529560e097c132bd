import { MutationCache } from '@tanstack/react-query';
import { hideFailure, showFailure } from './toast';

/**
 * No press fails in silence: a mutation without an `onError` of its own shows the usual message. Whoever
 * tells the student in another way, or has a reason not to, says so by having one.
 */
export const createMutationCache = () =>
  new MutationCache({
    onSuccess: (_data, _variables, _context, { state }) => hideFailure(state.submittedAt),
    onError: (_error, _variables, _context, mutation) => {
      if (!mutation.options.onError) showFailure();
    },
  });

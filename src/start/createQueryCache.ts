import { QueryCache, type Query } from '@tanstack/react-query';

/**
 * Keeps a failed query in the error state while it is refetched. Otherwise, the "Try again" button would
 * disappear when it is pressed, and keyboard users would lose the focus.
 */
export const createQueryCache = () => {
  const cache = new QueryCache();
  const failures = new WeakMap<Query, Error>();
  cache.subscribe((event) => {
    const { query } = event;
    // When a page opens again, it starts with its skeleton, not with the old error.
    if (event.type === 'observerAdded' && query.getObserversCount() === 1) failures.delete(query);
    if (event.type !== 'updated') return;
    const { action } = event;
    if (action.type === 'error') failures.set(query, action.error);
    const { status, errorUpdateCount } = query.state;
    const error = failures.get(query);
    // Doesn't restore the error if the query was reset, which sets `errorUpdateCount` to 0.
    if (action.type === 'fetch' && status === 'pending' && errorUpdateCount && error) {
      query.setState({ status: 'error', error });
    }
  });
  return cache;
};

import { QueryCache, type Query } from '@tanstack/react-query';

/**
 * A query that has failed counts as failed until it answers, also while it is asked for again:
 * "Try again" would go in the middle of a press, and take the keyboard's place with it.
 */
export const createQueryCache = () => {
  const cache = new QueryCache();
  const failures = new WeakMap<Query, Error>();
  cache.subscribe((event) => {
    const { query } = event;
    // Whoever opens a page anew hasn't seen it fail.
    if (event.type === 'observerAdded' && query.getObserversCount() === 1) failures.delete(query);
    if (event.type !== 'updated') return;
    const { action } = event;
    if (action.type === 'error') failures.set(query, action.error);
    const { status, errorUpdateCount } = query.state;
    const error = failures.get(query);
    // Without a count the query was reset, and begins anew.
    if (action.type === 'fetch' && status === 'pending' && errorUpdateCount && error) {
      query.setState({ status: 'error', error });
    }
  });
  return cache;
};

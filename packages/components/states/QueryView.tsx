import type { ReactNode } from 'react';
import type { UseQueryResult } from '@tanstack/react-query';
import { FailedState } from './FailedState';
import { LoadingState } from './LoadingState';

type QueryViewProps<Data> = {
  query: Pick<UseQueryResult<Data>, 'data' | 'status' | 'fetchStatus'> & {
    refetch: () => Promise<unknown>;
  };
  skeleton: ReactNode;
  /** Whether to render `empty`. By default, this is the case for an empty array. */
  isEmpty?: (data: NonNullable<Data>) => boolean;
  empty?: ReactNode;
  children: (data: NonNullable<Data>) => ReactNode;
};

const hasNoItems = (data: unknown) => Array.isArray(data) && data.length === 0;

/** Renders a query's data, or its loading, error or empty state. Data stays visible during a refetch. */
export const QueryView = <Data,>({
  query: { data, status, fetchStatus, refetch },
  skeleton,
  isEmpty = hasNoItems,
  empty,
  children,
}: QueryViewProps<Data>) => {
  if (data !== undefined && data !== null) {
    return empty !== undefined && isEmpty(data) ? empty : children(data);
  }
  // Offline queries count as failed, because their skeleton would never disappear. A response of `null` also
  // counts as failed.
  if (fetchStatus === 'paused' || status !== 'pending') {
    return <FailedState onRetry={() => refetch()} />;
  }
  return <LoadingState>{skeleton}</LoadingState>;
};

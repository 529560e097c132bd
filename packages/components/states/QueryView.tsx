import type { ReactNode } from 'react';
import type { UseQueryResult } from '@tanstack/react-query';
import { FailedState } from './FailedState';
import { LoadingState } from './LoadingState';

type QueryViewProps<Data> = {
  query: Pick<UseQueryResult<Data>, 'data' | 'status' | 'fetchStatus'> & {
    refetch: () => Promise<unknown>;
  };
  skeleton: ReactNode;
  /** Without it a list is empty when it has no items. */
  isEmpty?: (data: NonNullable<Data>) => boolean;
  empty?: ReactNode;
  children: (data: NonNullable<Data>) => ReactNode;
};

const hasNoItems = (data: unknown) => Array.isArray(data) && data.length === 0;

/** A query's answer, or why there is none. What was loaded stays while it is loaded again. */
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
  // Without a connection a query waits without an end, and a null isn't an answer.
  if (fetchStatus === 'paused' || status !== 'pending') {
    return <FailedState onRetry={() => refetch()} />;
  }
  return <LoadingState>{skeleton}</LoadingState>;
};

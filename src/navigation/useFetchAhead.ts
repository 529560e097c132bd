import { mayFetchAhead } from '@talkvane/platform';
import type { LazyPart } from '@talkvane/utils';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

const QUIET_MS = 2000;
const pause = () => new Promise((done) => setTimeout(done, QUIET_MS));

/**
 * Fetches the code of what students open next, one part after the other, once the first screen has
 * all that it asked for, and tells when they are there. The list must stay the same.
 */
export const useFetchAhead = (parts: Pick<LazyPart<object>, 'fetchAhead'>[]) => {
  const queries = useQueryClient();
  const [isDone, setIsDone] = useState(false);
  useEffect(() => {
    if (!mayFetchAhead()) return;
    let isThere = true;
    const fetchAll = async () => {
      do await pause();
      while (isThere && queries.isFetching());
      for (const part of parts) if (isThere) await part.fetchAhead();
      if (isThere) setIsDone(true);
    };
    void fetchAll();
    return () => {
      isThere = false;
    };
  }, [parts, queries]);
  return isDone;
};

const PATIENCE_MS = 20_000;

/**
 * The platform's plain `fetch`, for what must not go through the one HTTP client. Whoever waits for
 * the answer learns in time that none comes.
 */
export const fetchInTime = async (
  address: RequestInfo | URL,
  init?: RequestInit,
  patienceMs = PATIENCE_MS,
) => {
  // `AbortSignal.timeout` is unknown to phones.
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), patienceMs);
  try {
    return await fetch(address, { ...init, signal: patience.signal });
  } finally {
    clearTimeout(timer);
  }
};

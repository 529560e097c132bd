const PATIENCE_MS = 20_000;
/**
 * For what mustn't be sent twice. On busy evenings the school does it and answers late, and whoever
 * is told too early that it failed does it again.
 */
export const SENDING_PATIENCE_MS = 60_000;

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
  const giveUp = () => patience.abort();
  const timer = setTimeout(giveUp, patienceMs);
  // `AbortSignal.any` is unknown to phones, too.
  if (init?.signal?.aborted) giveUp();
  init?.signal?.addEventListener('abort', giveUp);
  try {
    const answer = await fetch(address, { ...init, signal: patience.signal });
    // A connection can also break off in the middle of what it brings.
    return new Response((await answer.text()) || null, answer);
  } finally {
    clearTimeout(timer);
    init?.signal?.removeEventListener('abort', giveUp);
  }
};

/** `fetchInTime` for an answer of which only its data count; anything but a success is a failure. */
export const fetchData = async <Data>(
  ...request: Parameters<typeof fetchInTime>
): Promise<Data> => {
  const answer = await fetchInTime(...request);
  if (!answer.ok) throw new Error(`Request failed with status code ${answer.status}`);
  return answer.json();
};

/** A request that hands over a record. */
export const postOf = (body: object): RequestInit => ({
  method: 'POST',
  headers: { 'Content-Type': 'application/json' },
  body: JSON.stringify(body),
});

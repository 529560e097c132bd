const jsonHeaders = { Accept: 'application/json', 'Content-Type': 'application/json' };

/** A student who waits for the answer learns by then that none comes. */
const PATIENCE_MS = 30_000;

/** Posts a body as it is. An answer that isn't a success counts as a failure. */
export const fetchPost = async (
  address: string,
  body: string,
  headers: Record<string, string> = jsonHeaders,
) => {
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), PATIENCE_MS);
  try {
    const response = await fetch(address, {
      method: 'POST',
      headers,
      body,
      signal: patience.signal,
    });
    if (!response.ok) throw new Error(response.statusText);
    return response;
  } finally {
    clearTimeout(timer);
  }
};

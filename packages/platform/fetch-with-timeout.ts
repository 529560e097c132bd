const DEFAULT_TIMEOUT_MS = 20_000;
/**
 * The timeout of requests that mustn't be sent twice. On busy evenings, the server responds late, and
 * students who see an error too early would send the request again.
 */
export const SEND_TIMEOUT_MS = 60_000;

/** The platform's own `fetch` with a timeout, for requests that must not go through the app's HTTP client. */
export const fetchWithTimeout = async (
  url: RequestInfo | URL,
  init?: RequestInit,
  timeoutMs = DEFAULT_TIMEOUT_MS,
) => {
  // React Native doesn't have `AbortSignal.timeout`.
  const controller = new AbortController();
  const abort = () => controller.abort();
  const timer = setTimeout(abort, timeoutMs);
  // React Native doesn't have `AbortSignal.any`, which could combine the two signals.
  if (init?.signal?.aborted) abort();
  init?.signal?.addEventListener('abort', abort);
  try {
    const response = await fetch(url, { ...init, signal: controller.signal });
    // Reads the whole body within the timeout, because a connection can also break off during a response.
    return new Response((await response.text()) || null, response);
  } finally {
    clearTimeout(timer);
    init?.signal?.removeEventListener('abort', abort);
  }
};

/** Like `fetchWithTimeout`, but returns the parsed JSON body, and throws on an error status. */
export const fetchJson = async <Data>(
  ...request: Parameters<typeof fetchWithTimeout>
): Promise<Data> => {
  const response = await fetchWithTimeout(...request);
  if (!response.ok) throw new Error(`Request failed with status code ${response.status}`);
  return response.json();
};

export const jsonPostInit = (body: object): RequestInit => ({
  method: 'POST',
  headers: { 'Content-Type': 'application/json' },
  body: JSON.stringify(body),
});

/**
 * Axios options that let a request finish after the student has closed the tab. Otherwise, browsers drop a
 * request to another host if its CORS preflight is still running.
 */
export const keepaliveOptions = {
  adapter: 'fetch',
  fetchOptions: { keepalive: true },
  // Stops axios from sending its own `User-Agent`. In Safari and Firefox, the request would fail if the server's
  // CORS rules don't allow this header.
  headers: { 'User-Agent': false },
} as const;

/**
 * Options for requests that are sent while the student closes the tab. Without them, browsers drop a request
 * whose CORS preflight is still running, and every request to another host begins with a preflight.
 */
export const keepaliveOptions = { adapter: 'fetch', fetchOptions: { keepalive: true } } as const;

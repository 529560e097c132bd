/**
 * Options for requests that are sent while the student closes the tab. Without them, browsers drop a request
 * whose CORS preflight is still running, and requests to another host all begin with one.
 */
export const keepaliveOptions = { adapter: 'fetch', fetchOptions: { keepalive: true } } as const;

/**
 * Axios options that let a request finish after the student has closed the tab. Otherwise, browsers drop a
 * request to another host if its CORS preflight is still running.
 */
export const keepaliveOptions = { adapter: 'fetch', fetchOptions: { keepalive: true } } as const;

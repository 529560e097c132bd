/**
 * For requests that go out as the student closes the tab. Browsers drop others that are still asking whether
 * they may be sent, as all to another host do first.
 */
export const outlivingPage = { adapter: 'fetch', fetchOptions: { keepalive: true } } as const;

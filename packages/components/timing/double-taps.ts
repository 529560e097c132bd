/**
 * Whether a double tap could hit content that appears now. Always true on phones, because only the browser
 * version keeps track of presses.
 */
export const mayBeDoubleTap = () => true;

/** No-op: on phones, every new page is guarded anyway. */
export const trackPageChange = () => {};

/**
 * Whether a double tap could hit content that appears now. Always true on phones, because only the browser
 * version keeps track of presses.
 */
export const mayBeDoubleTap = () => true;

/** No-op: on phones, `TapGuard` guards every new page. */
export const trackPageChange = () => {};

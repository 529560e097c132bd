/**
 * Whether new content needs a `TapGuard`. Always true on phones, because only browsers keep track of presses.
 */
export const mayBeDoubleTap = () => true;

/** No-op: on phones, `TapGuard` guards every new page. */
export const trackPageChange = () => {};

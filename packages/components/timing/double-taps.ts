/**
 * Whether a double tap could hit content that appears now. Always true on phones, which can't know. The
 * browser version blocks most of these taps itself.
 */
export const mayBeDoubleTap = () => true;

/** No-op: on phones, every new page is guarded anyway. */
export const trackPageChange = () => {};

// No-op: phones highlight the focused element themselves.
export {};

/** Phones' windows have no titles. */
export const windowTitle = (_options?: object) => '';

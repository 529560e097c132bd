/** Phones lead their screen readers by themselves, and their windows have no titles. */
export const usePageTitle = () => {};

export const windowTitle = (_options?: object) => '';

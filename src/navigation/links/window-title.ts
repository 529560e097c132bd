/** Always empty: apps on phones have no window title. */
export const windowTitle = (_options?: object) => '';

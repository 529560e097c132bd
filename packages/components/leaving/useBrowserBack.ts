/** Phones ask a window to close by themselves. */
export const useBrowserBack = (_isOpen: boolean, _close?: () => void) => {};

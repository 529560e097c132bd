/** Phones ask a window to close by themselves. */
export const useWayBack = (_isOpen: boolean, _close?: () => void) => {};

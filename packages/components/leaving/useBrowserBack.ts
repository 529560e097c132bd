/** No-op: on phones, `Modal` reports the back button itself, through `onRequestClose`. */
export const useBrowserBack = (_isOpen: boolean, _close?: () => void) => {};

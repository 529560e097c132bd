export { createAppAround } from './around';
export { openApp } from './openApp';

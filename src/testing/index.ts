export { createAppAround } from './around';
export { holdResponses } from './holdResponses';
export { openApp } from './openApp';

export { createAppWrapper } from './createAppWrapper';
export { holdResponses } from './holdResponses';
export { openApp } from './openApp';

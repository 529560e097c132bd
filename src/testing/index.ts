export { createAppAround } from './around';
export { holdAnswers } from './holdAnswers';
export { openApp } from './openApp';

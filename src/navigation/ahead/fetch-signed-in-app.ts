import { loadSignedInApp } from './load-signed-in-app';

const noop = () => {};

/** Has the code of a student's first screen on its way. Screens ask again for what can't be had now. */
export const fetchSignedInApp = () => loadSignedInApp().then(noop, noop);

/** Plain `useState`: React ignores updates of unmounted components, so late responses can't do any harm. */
export { useState as useSafeState } from 'react';

/** State for answers that can come late: React itself drops those for a component that has gone. */
export { useState as useSafeState } from 'react';

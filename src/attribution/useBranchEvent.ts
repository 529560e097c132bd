import { logAttributionEvent } from '@talkvane/platform';

/** `sendEvent` resolves once the attribution provider has accepted the event. */
export const useBranchEvent = () => ({ sendEvent: logAttributionEvent });

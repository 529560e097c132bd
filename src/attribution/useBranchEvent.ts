import { logAttributionEvent } from '@talkvane/platform';

/** `sendEvent` resolves when the attribution provider has taken the event. */
export const useBranchEvent = () => ({ sendEvent: logAttributionEvent });
